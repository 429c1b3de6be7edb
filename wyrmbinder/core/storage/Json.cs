using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Wyrmbinder;

/// <summary>Reads JSON as loosely as web pages write it: a number may come as a text. What can't be read so throws.</summary>
static class Json
{
    static readonly JsonSerializerOptions compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    static readonly JsonDocumentOptions strict = new() { AllowDuplicateProperties = false };

    public static JsonObject? ObjectIn(string? text)
    {
        try { return JsonNode.Parse(text ?? "", documentOptions: strict) as JsonObject; }
        catch (JsonException) { return null; }
    }

    public static JsonObject Read(string text) => ObjectIn(text) ?? throw new FormatException("It is no JSON object.");

    public static string Write(JsonNode node) => node.ToJsonString(compact);

    /// <summary>An object whose members are all texts, whatever is in them.</summary>
    public static string OfTexts(params (string Name, string Text)[] members) =>
        Write(new JsonObject(members.Select(static one => KeyValuePair.Create(one.Name, (JsonNode?)one.Text))));

    public static string Quoted(string text) => Write(text);

    extension(JsonObject owner)
    {
        public JsonNode? Required(string member) =>
            owner.TryGetPropertyValue(member, out var value) ? value : throw new FormatException($"\"{member}\" is missing.");
    }

    extension(JsonNode? value)
    {
        /// <summary>Any value as a text; nothing is the empty one.</summary>
        public string TextForm => value.OnlyText ?? (value == null ? "" : Write(value));
        public string? OnlyText => value?.GetValueKind() == JsonValueKind.String ? (string?)value : null;

        public double Number => value.OnlyText is { } text ? double.Parse(text, CultureInfo.InvariantCulture) : (double?)value ?? 0;
        public int Whole => Convert.ToInt32(value.Number);
        public uint Count => Convert.ToUInt32(value.Number);

        public bool Truth => value?.GetValueKind() switch
        {
            JsonValueKind.True => true,
            JsonValueKind.False => false,
            JsonValueKind.String => bool.Parse((string)value!),
            _ => value.Number != 0,
        };
    }
}
