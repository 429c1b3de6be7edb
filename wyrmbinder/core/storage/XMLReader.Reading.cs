namespace Wyrmbinder;

// The way through a document, from tag to tag.
public static partial class XMLReader
{
    const string CDataStart = "<![CDATA[", CDataEnd = "]]>", CommentEnd = "-->";

    /// <param name="inside">The element that is open: none after one end too many.</param>
    struct Reading(string xml, XMLNode? inside, Predicate<XMLNode>? leavesOut)
    {
        // The end of the last tag or comment. The text of an element begins behind it.
        int last;

        /// <returns>False at the end, and where the document breaks off.</returns>
        public bool GoOn()
        {
            if (inside == null || !Find(xml, TAG_START, last, out var start) || !Find(xml, TAG_END, start, out var end)) return false;
            return xml[start + 1] switch
            {
                '?' => Pass(end),
                '!' when string.CompareOrdinal(xml, start, CDataStart, 0, CDataStart.Length) == 0 => TakeSection(inside, start),
                '!' => Find(xml, CommentEnd, start, out var close) && Pass(close + CommentEnd.Length - 1),
                _ => TakeTag(inside, start, end),
            };
        }

        bool Pass(int end)
        {
            last = end;
            return true;
        }

        /// <summary>A section of plain text, and the tag that has to follow it.</summary>
        bool TakeSection(XMLNode element, int start)
        {
            if (!Find(xml, CDataEnd, start, out var close)) return false;
            element.AddText(xml.AsSpan((start + CDataStart.Length)..close));
            var next = close + CDataEnd.Length;
            return next < xml.Length && xml[next] == TAG_START && Find(xml, TAG_END, next, out var end) && TakeTag(element, next, end);
        }

        bool TakeTag(XMLNode element, int start, int end)
        {
            if (end == start + 1) return false;
            if (xml[start + 1] == SLASH) Close(element, start, end);
            else Open(element, start, end);
            return true;
        }

        void Close(XMLNode element, int start, int end)
        {
            if (element is { children.Count: 0, parentNode: not null }) element.innerText = xml[(last + 1)..start];
            (inside, last) = (element.parentNode, end);
        }

        void Open(XMLNode element, int start, int end)
        {
            var isEmpty = xml[end - 1] == SLASH;
            var node = parseTag(xml[(start + 1)..(isEmpty ? end - 1 : end)]);
            node.parentNode = element;
            element.children.Add(node);
            last = end;
            if (!isEmpty && !LeaveOut(node)) inside = node;
        }

        /// <summary>Jumps to the end of an element that nobody wants to read.</summary>
        bool LeaveOut(XMLNode node)
        {
            if (leavesOut?.Invoke(node) != true) return false;
            var end = $"</{node.tagName}>";
            if (Find(xml, end, last, out var at)) return Pass(at + end.Length - 1);
            // A document that breaks off may do so a million times, and each search would go through all the rest.
            leavesOut = null;
            return false;
        }
    }
}
