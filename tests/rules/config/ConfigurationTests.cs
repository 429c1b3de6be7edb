/*
 * Checks where the settings and texts of the game come from: its own copy, an archive stored on
 * the device, or one downloaded from a server. Config and Archive build such archives with a
 * chosen version and starting health, and Health then tells which copy won. The built-in health is
 * 100, so another number points to an archive. Tests either write the stored file, let the host
 * answer with prepared bytes, or fetch from a small local server. The constructor sets the shared
 * server settings and listens to the log; End undoes both, since they outlive a single test.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.RegularExpressions;
using Engine;
using ICSharpCode.SharpZipLib.Zip;
using Wyrmbinder;

namespace Tests;

public class ConfigurationTests : GameTest
{
    const string Password = "thirteen chrs";

    readonly List<string> log = [];

    public ConfigurationTests()
    {
        (ServerSettings.ContentAddress, ServerSettings.ArchivePassword) = ("http://content.test/", Password);
        Log.Written += Write;
    }

    protected override void End()
    {
        Log.Written -= Write;
        (ServerSettings.ContentAddress, ServerSettings.ArchivePassword) = ("", "");
    }

    void Write(LogLevel _, string line) => log.Add(line);

    /// <summary>
    /// Changes the game's own text, so the rest of the settings stay complete. The health is
    /// replaced only where the text holds exactly the value 100; otherwise it is left as it is
    /// without a word.
    /// </summary>
    static string Config(int version, float health) =>
        Regex.Replace(BuiltInTexts.Read("config.xml"), "config version=\"\\d+\"", $"config version=\"{version}\"")
            .Replace("\"Start_Health\" value=\"100\"", $"\"Start_Health\" value=\"{health}\"");

    /// <summary>
    /// Null texts leave the translations out of the archive, and a null password writes it
    /// unencrypted.
    /// </summary>
    static byte[] Archive(string config, string? texts = "<t version=\"0\"/>", string? password = Password)
    {
        var bytes = new MemoryStream();
        using (var zip = new ZipOutputStream(bytes) { Password = password, IsStreamOwner = false })
            foreach (var (name, text) in new[] { ("config.xml", config), ("translations.xml", texts) })
            {
                if (text == null) continue;
                zip.PutNextEntry(new(name));
                zip.Write(Encoding.UTF8.GetBytes(text));
                zip.CloseEntry();
            }
        // The zip's closing directory is written when the using block above ends, so the bytes are
        // complete only from here on.
        return bytes.ToArray();
    }

    string Stored => Path.Combine(Host.DataFolder, "config_v10.zip");

    static float Health => WyrmbinderDataLoader.Instance.GetConfigValue("Start_Health");

    [Theory]
    [InlineData(8, 55)] // newer than the game's own
    [InlineData(7, 100)] // a tie goes to the game's own
    [InlineData(6, 100)]
    public void TheNewerCopyCounts(int version, float health)
    {
        File.WriteAllBytes(Stored, Archive(Config(version, 55)));
        Scenes.Add(new SceneObject("DataLoader") { new WyrmbinderDataLoader { configuration = Config(7, 100) } });
        Assert.Equal(0, WyrmbinderDataLoader.GetBundleVersion("kelmar"));
        Assert.Equal(health, Health);
        // The warning is expected only for a stored copy that is strictly older than version 7; a
        // tie is passed over in silence.
        Assert.Equal(version < 7, log.Exists(l => l.Contains("@config - Configuration out of date!")));
    }

    /// <summary>
    /// Each archive that holds a configuration claims version 99 and a health of 1, so accepting
    /// any of them would show at once. The damaged one has bytes 61 to 89 inverted, and the
    /// oversized one adds 9 * 1024 * 1024 spaces, which pack small but unpack to more than 9 MB.
    /// </summary>
    public static TheoryData<string, byte[]> Unusable => new()
    {
        { "damaged", [.. Archive(Config(99, 1)).Select((b, i) => i is > 60 and < 90 ? (byte)~b : b)] },
        { "cut off", Archive(Config(99, 1))[..100] },
        { "another password", Archive(Config(99, 1), password: "another") },
        { "no password", Archive(Config(99, 1), password: null) },
        { "unpacks to too much", Archive(Config(99, 1) + new string(' ', 9 << 20)) },
        { "incomplete", Archive(Config(99, 1), texts: null) },
        { "an error page", Encoding.UTF8.GetBytes("<html>Not found</html>") },
        { "nothing", [] },
    };

    [Theory, MemberData(nameof(Unusable))]
    public void WhatCanNotBeUsedChangesNothing(string what, byte[] archive)
    {
        // Neither as what an earlier start has stored ...
        File.WriteAllBytes(Stored, archive);
        Assert.Equal(100, Health);
        // ... nor as what comes now: the good one from before stays.
        var good = Archive(Config(50, 77));
        // A usable archive is stored before the bad download arrives. It must remain byte for byte
        // the same and be the one in use, with health 77.
        File.WriteAllBytes(Stored, good);
        Host.Answer = _ => Download.Answered(200, archive);
        Frames(3);
        Assert.Equal(good, File.ReadAllBytes(Stored));
        Assert.True(Health == 77, what);
        Assert.DoesNotContain(log, l => l.Contains(Password));
    }

    [Fact]
    public void NoWrongPasswordOpensAnArchiveByChance()
    {
        var archive = Archive(Config(8, 55));
        // Classic zip encryption checks a password against a single byte, so about one wrong guess
        // in 256 gets past it, some 78 of these 20,000. Store therefore has to notice from the
        // contents that the password was wrong.
        for (var i = 0; i < 20_000; i++) Assert.False(ConfigurationArchive.Store(archive, $"guess {i}"));
    }

    /// <summary>
    /// Each row gives the archive, how many bytes at its end the server holds back, and the health
    /// expected afterwards; the built-in copy has version 7 and health 100.
    /// </summary>
    public static TheoryData<string, byte[], int, float> Served => new()
    {
        { "newer", Archive(Config(8, 55)), 0, 55 },
        { "older", Archive(Config(6, 55)), 0, 100 },
        { "breaks off", Archive(Config(8, 55)), 100, 100 },
        { "damaged", [.. Archive(Config(8, 55)).Select((b, i) => i is > 60 and < 90 ? (byte)~b : b)], 0, 100 },
        { "another password", Archive(Config(8, 55), password: "another"), 0, 100 },
        { "an error page", Encoding.UTF8.GetBytes("<html>Not found</html>"), 0, 100 },
    };

    [Theory, MemberData(nameof(Served))]
    public void AServerGivesWhatIsNewer(string what, byte[] archive, int missing, float health)
    {
        // Port 0 lets the system pick a free port, which is why the address is read from the
        // server only after Start.
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        ServerSettings.ContentAddress = $"http://{server.LocalEndpoint}/";
        Host.Answer = address => Download.Start(address, timeLimit: 10);
        // As a background thread it does not keep the process alive if no call ever comes in and
        // it goes on waiting.
        new Thread(() => Answer(server, archive, missing)) { IsBackground = true }.Start();
        Scenes.Add(new SceneObject("DataLoader") { new WyrmbinderDataLoader { configuration = Config(7, 100) } });
        // The condition itself runs a frame, because the game moves on only through frames. It
        // waits up to 20 seconds for the log line about the download before Health is read.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Frames(1);
            return log.Exists(static l => l.StartsWith("@config - Download"));
        }, 20_000), what);
        Assert.Equal(health, Health);
    }

    /// <summary>
    /// Serves one call and ignores what was asked. The header promises the full length even when
    /// bytes are held back, so closing the connection early looks like a broken download.
    /// </summary>
    static void Answer(TcpListener server, byte[] archive, int missing)
    {
        using var caller = server.AcceptTcpClient();
        var stream = caller.GetStream();
        _ = stream.Read(new byte[4096]);
        stream.Write(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {archive.Length}\r\n\r\n"));
        stream.Write(archive, 0, archive.Length - missing);
    }

    [Fact]
    public void ADownloadCountsAtOnceIfNobodyHasAskedYet()
    {
        // Both answers carry the archive, but only the expected address gets status 200. Health 77
        // therefore also proves that the right file was requested.
        Host.Answer = address => Download.Answered(address.StartsWith("http://content.test/config_v10.zip?nocache=") ? 200 : 404, Archive(Config(50, 77)));
        Scenes.Add(new SceneObject("DataLoader") { new WyrmbinderDataLoader() });
        Frames(2);
        Assert.True(WyrmbinderDataLoader.DataLoaded);
        Assert.Equal(77, Health);
    }

    [Fact]
    public void DamagedSettingsFallBackToTheGamesOwn()
    {
        // The two empty world entries make a configuration that is new enough but unusable. The
        // game must return to its own values as a whole, health included, and log a single error.
        File.WriteAllBytes(Stored, Archive(Config(99, 55).Replace("<worlds>", "<worlds><w/><w/>")));
        Assert.Equal(100, Health);
        Assert.Single(Errors);
    }

    [Theory]
    [InlineData("<s id=\"LevelCap\"", "<s id=\"Other\"")]
    [InlineData("(?s)<worlds>.*</worlds>", "")]
    public void WhatANewerCopyLacksIsStillTheGamesOwn(string part, string instead)
    {
        File.WriteAllBytes(Stored, Archive(Regex.Replace(Config(99, 55), part, instead)));
        var loader = WyrmbinderDataLoader.Instance;
        // Health 55 shows that the newer copy is in use, while the level cap, the worlds and the
        // artifacts it may lack still have the game's own values.
        Expect.All((55, 13, 3, 19),
            (Health, loader.GetConfigValue("LevelCap"), loader.WorldsDataDictionary.Count, loader.ArtifactsDictionary.Count));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("""<t version="ninety"><locale id="en"/></t>""")]
    [InlineData("no document")]
    public void DamagedTextsFallBackToTheGamesOwn(string texts)
    {
        File.WriteAllBytes(Stored, Archive(Config(99, 55), texts));
        Assert.Equal(55, Health);
        // A tag without a text comes back in square brackets, so any other result means that the
        // text was found.
        Assert.NotEqual("[loading]", LocalizationsManager.GetLocaleString("loading"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void PasswordsAreScrambledBothWays()
    {
        Assert.NotEqual(Password, WyrmbinderDataLoader.OBFS(Password));
        Assert.Equal(Password, WyrmbinderDataLoader.OBFS(WyrmbinderDataLoader.OBFS(Password)));
    }

    [Fact]
    public void EverySettingThatTheCodeAsksForIsThere()
    {
        var loader = WyrmbinderDataLoader.Instance;
        // Reads the program's source for ids passed to Setting.Number and Setting.Whole. From an
        // interpolated string the pattern keeps only the part before the first brace, so for those
        // it is enough that some setting begins with it.
        var sources = Directory.EnumerateFiles(Project.Folder("wyrmbinder"), "*.cs", SearchOption.AllDirectories);
        var asked = sources.SelectMany(f => Regex.Matches(File.ReadAllText(f), "Setting\\.(?:Number|Whole)\\((\\$?)\"([A-Za-z0-9_]+)")).ToArray();
        // Assert.All passes on an empty list, so without this check a wrong folder or pattern
        // would go unnoticed.
        Assert.NotEmpty(asked);
        Assert.All(asked, match => Assert.Contains(loader.SettingsDictionary.Keys, id =>
            match.Groups[1].Value == "$" ? id.StartsWith(match.Groups[2].Value) : id == match.Groups[2].Value));
        Expect.All((19, 3, 3, 8), (loader.ArtifactsDictionary.Count, Artifact.REVEAL_MAX_STEP, loader.WorldsDataDictionary.Count, loader.InappDataDictionary.Count));
        Assert.All(loader.SecretCodes.Keys, id => Assert.True(Enum.TryParse<Artifact.ArtifactTypes>(id.Replace("_secret_code", ""), out _)));
        Assert.Empty(Errors);
    }
}
