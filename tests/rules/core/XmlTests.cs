using Wyrmbinder;

namespace Tests;

public class XmlTests
{
    [Fact]
    public void DocumentsBecomeTrees()
    {
        var root = XMLReader.read("""
            <?xml version="1.0"?>
            <!-- a comment with <tags> -->
            <config version="12">
              <settings><s id="Start_Health" value="100.5"/><s id="b" on="TRUE" at="1,2.5,x" /></settings>
              <text><![CDATA[Fish & <chips>]]></text>
              <plain>
             lines </plain>
              <late><!-- not this -->this</late>
            </config>
            """);
        var config = root.children.Single();
        Expect.All(("NONE", "config", 12), (root.tagName, config.tagName, config.GetAttributeAsInt("version")));
        var settings = config["settings"]!;
        Assert.Equal(["s", "s"], settings.children.Select(c => c.tagName));
        Assert.Equal((100.5f, "b"), (settings.children[0].GetAttributeAsFloat("value"), settings.children[1].GetAttributeAsString("id")));
        Assert.True(settings.children[1].GetAttributeAsBool("on"));
        Assert.Equal(new(1, 2.5f), settings.children[1].GetAttributeAsVector2("at"));
        Assert.Equal(new(1, 0, 0), settings.children[1].GetAttributeAsVector3("at"));
        Assert.Equal(("Fish & <chips>", "<![CDATA[Fish & <chips>]]>"), (config["text"]!.cdata, config["text"]!.innerText));
        Assert.Equal("\n lines ", config["plain"]!.innerText.Replace("\r", ""));
        Assert.Equal(("this", ""), (config["late"]!.innerText, settings.innerText));
        Assert.Same(config, settings.parentNode);
        Assert.True(float.IsNaN(config.GetAttributeAsFloat("none")));
        Assert.Throws<FormatException>(() => settings.children[1].GetAttributeAsFloat("id"));
    }

    [Theory]
    [InlineData("", 0)]
    [InlineData("no markup", 0)]
    [InlineData("<a><b>", 1)]
    [InlineData("<a/></a></b><c/>", 1)]
    [InlineData("<a><></a>", 1)]
    [InlineData("<a><![CDATA[x]]>tail</a>", 1)]
    [InlineData("<a/><!-- open", 1)]
    [InlineData("<a/><", 1)]
    public void BrokenOnesGiveWhatCameBefore(string xml, int elements) => Assert.Equal(elements, XMLReader.read(xml).children.Count);

    [Fact]
    public void AnAttributeStandsOnce() => Assert.Throws<ArgumentException>(() => XMLReader.read("<a b=\"1\" b=\"2\"/>"));

    /// <summary>Three megabytes each. Whoever searches all the rest for every piece takes minutes for them.</summary>
    [Theory]
    [InlineData("<t>", "<b id=\"x\">", 300_000)]
    [InlineData("<t>", "<![CDATA[x]]><b/>", 180_000)]
    [InlineData("<t ", "a=\"\"", 600_000)]
    public async Task EvenABrokenDocumentIsReadInOneGo(string begin, string piece, int times)
    {
        var xml = begin + string.Concat(Enumerable.Repeat(piece, times)) + ">";
        await Task.Run(() => XMLReader.read(xml, leavesOut: static _ => true)).WaitAsync(TimeSpan.FromSeconds(15), TestContext.Current.CancellationToken);
        await Task.Run(() => XMLReader.read(xml)).WaitAsync(TimeSpan.FromSeconds(15), TestContext.Current.CancellationToken);
    }

    [Fact]
    public void WhatIsLeftOutIsThereButEmpty()
    {
        var root = XMLReader.read("<t><a id=\"1\"><b/></a><a id=\"2\"><b/></a></t>", leavesOut: static node => node.GetAttributeAsString("id") == "1");
        Assert.Equal([0, 1], root.children.Single().children.Select(static child => child.children.Count));
    }
}
