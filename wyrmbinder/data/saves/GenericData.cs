using SQLite;

namespace Wyrmbinder;

/// <summary>A small thing to remember, as a text under a text.</summary>
public sealed class GenericData
{
    [PrimaryKey] public string GenericDataID { get; set; } = "";
    public string? GenericDataValue { get; set; }
}
