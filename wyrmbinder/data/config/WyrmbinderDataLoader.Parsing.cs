/*
 * Turns the configuration's XML into the dictionaries that the game looks its numbers up in.
 * ParseConfigXML chooses between the given text and the built-in copy, then hands each entry to
 * ParseEntry, which picks a parser by the section's name. The parsers let bad values throw;
 * ParseConfigXML catches that, so DataLoaded is set only after the last entry has been read.
 * TryLoadingXMLsFromZip relies on this to fall back to the built-in text.
 */
using System.Globalization;
using Engine;

namespace Wyrmbinder;

// The form of config.xml: sections with entries.
public sealed partial class WyrmbinderDataLoader
{
    // Settings and codes of an older parse stay: a later one adds and replaces.
    public Dictionary<string, float> SettingsDictionary { get; } = [];
    public Dictionary<string, string> SecretCodes { get; } = [];
    public Dictionary<string, WorldData> WorldsDataDictionary { get; private set; } = [];
    public Dictionary<Artifact.ArtifactTypes, Artifact> ArtifactsDictionary { get; private set; } = [];
    public Dictionary<int, ArtifactRevealValue> ArtifactsRevealValuesDictionary { get; private set; } = [];
    public Dictionary<string, InappData> InappDataDictionary { get; private set; } = [];

    /// <summary>Takes over a configuration. One that is damaged is logged and leaves <see cref="DataLoaded"/> false.</summary>
    /// <param name="checkVersion">Take the copy that the game came with instead, if that is as new.</param>
    public void ParseConfigXML(string dataText, bool checkVersion)
    {
        // While this is true, Instance returns the loader without starting another parse, so code
        // that runs during a parse can use Instance without recursion.
        dataParsing = true;
        (ArtifactsRevealValuesDictionary, ArtifactsDictionary, WorldsDataDictionary, InappDataDictionary) = ([], [], [], []);
        try
        {
            var root = XMLReader.read(dataText).children.FirstOrDefault() ?? throw new FormatException("It has no content.");
            if (checkVersion && XMLReader.read(configuration).children.FirstOrDefault() is { } builtIn)
            {
                // With own 5 and stored 5 the built-in copy is taken. With stored 6 the downloaded
                // one is, and built-in sections are put in front of it. Settings may then occur
                // twice, and the downloaded value wins because it is read later. Other sections
                // are added only where the download lacks them, since a repeated key there would
                // throw.
                var (stored, own) = (root.GetAttributeAsInt("version"), builtIn.GetAttributeAsInt("version"));
                if (own > stored) Log.Warn("@config - Configuration out of date!");
                if (own >= stored) root = builtIn;
                // What a newer one lacks is still the game's own: single settings, or a whole section.
                else root.children.InsertRange(0, builtIn.children.FindAll(had => had.tagName == "settings" || root[had.tagName] == null));
            }
            foreach (var section in root.children)
                foreach (var entry in section.children) ParseEntry(section.tagName, entry);
            DataLoaded = true;
        }
        catch (Exception e) when (e is FormatException or ArgumentException or OverflowException)
        {
            // What was read before the error stays in the dictionaries. The next parse begins with
            // four new ones, but settings and codes carry over.
            Log.Error($"The configuration can't be read: {e.Message}");
        }
        finally { dataParsing = false; }
    }

    void ParseEntry(string section, XMLNode entry)
    {
        // A section with another name is skipped silently.
        switch (section)
        {
            case "worlds": ParseWorldData(entry, entry.tagName); break;
            // Settings lie one level deeper than other entries: each entry here is a group, and
            // its children are the settings.
            case "settings": entry.children.ForEach(ParseSettingsData); break;
            case "artifacts": ParseArtifactData(entry); break;
            case "secret_codes": ParseSecretCodeData(entry); break;
            case "artifacts_reveal_costs": ParseArtifactRevealValuesData(entry); break;
            case "inapps": ParseInappData(entry); break;
        }
    }

    /// <summary>
    /// The tag name is the key, and GetBundleVersion looks it up as "world_" plus the world's id. A
    /// world listed twice throws, which ends the whole parse.
    /// </summary>
    void ParseWorldData(XMLNode node, string worldId) => WorldsDataDictionary.Add(worldId, new(
        node.GetAttributeAsInt("bundleVersion"), node.GetAttributeAsInt("treasures"), node.GetAttributeAsInt("price"),
        node.GetAttributeAsString("currencyType") ?? ""));

    void ParseSettingsData(XMLNode node) => SettingsDictionary[Required(node, "id")] = node.GetAttributeAsFloat("value");

    void ParseArtifactData(XMLNode node)
    {
        // A name that the enum lacks throws ArgumentException, so one unknown artifact makes the
        // whole configuration count as damaged.
        var artifact = new Artifact(Enum.Parse<Artifact.ArtifactTypes>(Required(node, "id")),
            Enum.Parse<Artifact.ArtifactCategories>(Required(node, "category")));
        if (node.GetAttributeAsString("rarity") is { } rarity) artifact.ArtifactRarity = Enum.Parse<Artifact.ArtifactRarities>(rarity);
        if (node.GetAttributeAsString("unlockedByCode") is { } byCode) artifact.UnlockedByCode = bool.Parse(byCode);
        if (node.GetAttributeAsString("unlockedInOpenWorld") is { } inWorld) artifact.UnlockedInOpenWorld = bool.Parse(inWorld);
        if (node.GetAttributeAsString("disabled") is { } disabled) artifact.Disabled = bool.Parse(disabled);
        foreach (var level in node.children)
        {
            var number = level.GetAttributeAsInt("level", 1);
            var values = new ArtifactLevelValues(level.GetAttributeAsString("stringValue") ?? "",
                level.GetAttributeAsFloat("value1", 0), level.GetAttributeAsFloat("value2", 0), level.GetAttributeAsFloat("value3", 0),
                level.GetAttributeAsInt("upgradePieces"), level.GetAttributeAsInt("costPerPiece"));
            // This is only logged; the level is still added and the parse goes on.
            if (number == 1 && values.UpgradePieces != Artifact.ARTIFACT_START_PIECES)
                Log.Error("ParseArtifactData -> Error in XML , first level MUST have 4 pieces!");
            artifact.LevelValues.Add(number, values);
        }
        // This is the number of levels, not the highest one, so they must run from 1 without gaps:
        // 1, 2, 3 give 3, but so do 1, 2, 4.
        artifact.ArtifactMaxLevel = node.children.Count;
        ArtifactsDictionary.Add(artifact.ArtifactType, artifact);
    }

    /// <summary>
    /// The first code of an id stays; a repeated id neither throws nor replaces it.
    /// </summary>
    void ParseSecretCodeData(XMLNode node) => SecretCodes.TryAdd(Required(node, "id"), node.GetAttributeAsString("code") ?? "");

    void ParseArtifactRevealValuesData(XMLNode node)
    {
        ArtifactsRevealValuesDictionary.Add(node.GetAttributeAsInt("step"),
            new(node.GetAttributeAsString("currencyType"), node.GetAttributeAsInt("amount")));
        // Set anew after each entry, so the last one decides: steps 0 to 4 make five entries and
        // leave 4. This fits only steps that count from 0 without gaps.
        Artifact.REVEAL_MAX_STEP = ArtifactsRevealValuesDictionary.Count - 1;
    }

    void ParseInappData(XMLNode node) => InappDataDictionary.Add(Required(node, "product_id"), new(
        node.GetAttributeAsInt("price"), node.GetAttributeAsString("currencyType") ?? "", node.GetAttributeAsInt("quantity", -1),
        node.GetAttributeAsBool("best_value"), node.GetAttributeAsInt("gems"), node.GetAttributeAsInt("potions"),
        node.GetAttributeAsInt("coins")));

    /// <summary>The numbers of an attribute such as "1,2.5,3".</summary>
    public static List<float> ParseArrayData(XMLNode node, string attribute) =>
        [.. Pieces(node, attribute).Select(static piece => float.Parse(piece,
            NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture))];

    /// <summary>Yes for each "1" of an attribute such as "1,0,1".</summary>
    public static List<bool> ParseBoolArrayData(XMLNode node, string attribute) =>
        [.. Pieces(node, attribute).Select(static piece => piece.Trim() == "1")];

    /// <summary>
    /// A missing attribute gives no pieces, but an empty one gives a single empty piece, which
    /// float.Parse rejects and the list of bools takes as false.
    /// </summary>
    static string[] Pieces(XMLNode node, string attribute) => node.GetAttributeAsString(attribute)?.Split(',') ?? [];

    /// <summary>
    /// The FormatException is one of the kinds that ParseConfigXML catches, so a missing attribute
    /// rejects the configuration instead of stopping the game.
    /// </summary>
    static string Required(XMLNode node, string attribute) =>
        node.GetAttributeAsString(attribute) ?? throw new FormatException($"An element \"{node.tagName}\" has no \"{attribute}\".");
}
