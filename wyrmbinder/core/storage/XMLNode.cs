using System.Globalization;
using System.Numerics;
using System.Text;

namespace Wyrmbinder;

/// <summary>An element of a document: its name, attributes, children and raw text. Nothing is decoded.</summary>
public sealed class XMLNode
{
    public string tagName = "NONE";
    public XMLNode? parentNode;
    public readonly List<XMLNode> children = [];
    public readonly Dictionary<string, string> attributes = [];
    /// <summary>The raw text of an element without children.</summary>
    public string innerText = "";

    StringBuilder? sections;

    /// <summary>What stands in the element's CDATA sections.</summary>
    public string cdata
    {
        get
        {
            if (sections != null) (field, sections) = (sections.ToString(), null);
            return field;
        }
        private set;
    } = "";

    /// <summary>The first child of that name.</summary>
    public XMLNode? this[string childName] => children.Find(child => child.tagName == childName);

    internal void AddText(ReadOnlySpan<char> section)
    {
        // Nearly every element has one section only.
        if (sections == null && cdata == "") cdata = section.ToString();
        else (sections ??= new(cdata)).Append(section);
    }

    public bool HasAttribute(string name) => attributes.ContainsKey(name);

    public string? GetAttributeAsString(string name, string? defaultValue = null) => attributes.GetValueOrDefault(name, defaultValue!);

    /// <summary>A value that is there but is no number is an error of the document, and thrown.</summary>
    public float GetAttributeAsFloat(string name, float defaultValue = float.NaN) =>
        attributes.TryGetValue(name, out var text) ? ParseFloat(text) : defaultValue;

    /// <inheritdoc cref="GetAttributeAsFloat"/>
    public int GetAttributeAsInt(string name, int defaultValue = 0) =>
        attributes.TryGetValue(name, out var text) ? int.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture) : defaultValue;

    public bool GetAttributeAsBool(string name, bool defaultValue = false) =>
        attributes.TryGetValue(name, out var text) ? text == "1" || text.Equals("true", StringComparison.OrdinalIgnoreCase) : defaultValue;

    public Vector2 GetAttributeAsVector2(string name, Vector2 defaultValue = default) =>
        Numbers(name, 2, ParseFloat) is { } n ? new(n[0], n[1]) : defaultValue;

    /// <summary>Takes whole numbers only; anything else counts as 0.</summary>
    public Vector3 GetAttributeAsVector3(string name, Vector3 defaultValue = default) =>
        Numbers(name, 3, static text =>
            int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var whole) ? whole : 0) is { } n
            ? new(n[0], n[1], n[2]) : defaultValue;

    public Vector4 GetAttributeAsVector4(string name, Vector4 defaultValue = default) =>
        Numbers(name, 4, ParseFloat) is { } n ? new(n[0], n[1], n[2], n[3]) : defaultValue;

    float[]? Numbers(string name, int count, Func<string, float> parse)
    {
        if (!attributes.TryGetValue(name, out var text)) return null;
        var numbers = new float[count];
        var pieces = text.Split(',', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < Math.Min(count, pieces.Length); i++) numbers[i] = parse(pieces[i]);
        return numbers;
    }

    static float ParseFloat(string text) =>
        float.Parse(text, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture);
}
