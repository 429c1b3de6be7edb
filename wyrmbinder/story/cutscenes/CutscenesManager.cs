namespace Wyrmbinder;

/// <summary>Plays one cut-scene at a time.</summary>
public sealed partial class CutscenesManager : Manager<CutscenesManager>
{
    public static CutscenesManager? Instance => Get();
}
