using Engine;

namespace Wyrmbinder;

/// <summary>
/// Reads the game's own documents into a tree. It is quick and forgiving, no judge of XML: double quotes only, no blanks
/// round "=", texts in a CDATA section that a tag follows directly.
/// </summary>
public static partial class XMLReader
{
    const char TAG_START = '<', TAG_END = '>', SPACE = ' ', QUOTE = '"', SLASH = '/';
    const string BEGIN_QUOTE = "=\"";
    static readonly char[] trimmed = ['\r', '\n', SPACE];

    /// <summary>The top-level elements are the children of what is returned. A document that breaks off gives what came before.</summary>
    /// <param name="leavesOut">
    /// The elements that stay empty, whatever they hold: looking for their ends is many times as fast as reading them.
    /// </param>
    public static XMLNode read(string xml, Predicate<XMLNode>? leavesOut = null)
    {
        var root = new XMLNode();
        var reading = new Reading(xml, root, leavesOut);
        while (reading.GoOn()) { }
        return root;
    }

    /// <summary>An element from what stands between its angle brackets.</summary>
    public static XMLNode parseTag(string xmlTag)
    {
        var node = new XMLNode();
        var space = xmlTag.IndexOf(SPACE);
        node.tagName = (space < 0 ? xmlTag : xmlTag[..space]).Trim(trimmed);
        if (space >= 0) parseAttributes(xmlTag[space..], node);
        return node;
    }

    /// <summary>An attribute that stands there twice is an error of the document, and thrown.</summary>
    public static void parseAttributes(string xmlTag, XMLNode node)
    {
        for (var at = 0; Find(xmlTag, BEGIN_QUOTE, at, out var equals);)
        {
            // Not further back than the last value: a long row without blanks would be searched again and again.
            var space = xmlTag.LastIndexOf(SPACE, equals, equals - at + 1);
            var value = equals + BEGIN_QUOTE.Length;
            if (space < 0 || !Find(xmlTag, QUOTE, value, out at)) return;
            node.attributes.Add(xmlTag[(space + 1)..equals], xmlTag[value..at]);
        }
    }

    /// <summary>Writes the tree below a node to the log.</summary>
    public static void printXML(XMLNode node, int indent)
    {
        foreach (var child in node.children)
        {
            Log.Info($"{new string('-', indent + 1)} {child.tagName} {string.Concat(child.attributes.Select(a => $"[{a.Key}: {a.Value}] "))}");
            printXML(child, indent + 1);
        }
    }

    static bool Find(string text, char what, int from, out int at) => (at = text.IndexOf(what, from)) >= 0;
    static bool Find(string text, string what, int from, out int at) => (at = text.IndexOf(what, from, StringComparison.Ordinal)) >= 0;
}
