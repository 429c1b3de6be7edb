using Engine;
using Wyrmbinder;

namespace Tests;

public class PersistenceTests : GameTest
{
    [Fact]
    public void PreferencesKeepEveryType()
    {
        var data = PersistentData.Implementation;
        data.SetLong("long", long.MaxValue);
        data.SetLong("negative", -5);
        data.SetUtcDate("date", new(123456789, DateTimeKind.Local));
        data.SetBool("yes", true);
        data.SetInt("two", 2);
        data.SetString("text", "42");
        data.SetString("far", "9223372036854775807");
        Expect.All((long.MaxValue, 7, 42, 7), (data.GetLong("long", 0), data.GetLong("negative", 7), data.GetLong("text", 0), data.GetLong("none", 7)));
        Assert.Equal((123456789, DateTimeKind.Utc), (data.GetUtcDate("date").Ticks, data.GetUtcDate("date").Kind));
        Assert.Equal((0, 0), (data.GetUtcDate("none").Ticks, data.GetUtcDate("far").Ticks));
        Expect.All((true, false, true, 1), (data.GetBool("yes", false), data.GetBool("two", true), data.GetBool("none", true), data.GetInt("yes", 0)));
        data.DeleteKey("yes");
        Assert.False(data.HasKey("yes"));
    }

    [Fact]
    public void StreamsGiveBackWhatTheyTook()
    {
        var stream = new MemoryStream();
        var data = new StreamedPersistentData();
        data.SetOutputStream(stream);
        for (var i = 0; i < 40; i++) data.SetBool("b" + i, i % 3 == 0);
        data.SetInt("x", 7);
        data.SetFloat("x", 2.5f);
        data.SetString("s", "Grüße");
        data.SetUtcDate("d", new(99));
        data.DeleteKey("b5");
        data.Save();
        Assert.False(data.IsDirty());
        Assert.Equal([0xDE, 0xC0, 0xAD, 0xDE, 0], stream.ToArray()[..5]);

        var read = new StreamedPersistentData();
        stream.Position = 0;
        read.SetInputStream(stream);
        read.Load();
        Expect.All((true, false, true), (read.GetBool("b33", false), read.GetBool("b34", true), read.GetBool("b5", true)));
        Expect.All((2.5f, 0, "Grüße", 99), (read.GetFloat("x", 0), read.GetInt("x", 0), read.GetString("s", ""), read.GetUtcDate("d").Ticks));
        read.DeleteKey("x");
        Assert.Equal(7, read.GetInt("x", 0));
        read.OverridePersistentData();
        Expect.All(("Grüße", 7, true), (Preferences.Get("s", ""), Preferences.Get("x", 0), Preferences.Has("b39")));

        read.SetFloat("x", 3.5f);
        read.DeleteKey("b0");
        stream = new();
        read.SetOutputStream(stream);
        read.Save();
        stream.Position = 0;
        read.SetInputStream(stream);
        read.Load();
        Assert.Equal((3.5f, 0), (read.GetFloat("x", 0), read.GetInt("x", 0)));

        // One that breaks off changes nothing; one of another kind empties the store.
        var bytes = stream.ToArray();
        read.SetInputStream(new MemoryStream(bytes[..^3]));
        Assert.ThrowsAny<IOException>(read.Load);
        Assert.True(read.GetBool("b33", false));
        bytes[4] = 1;
        read.SetInputStream(new MemoryStream(bytes));
        read.Load();
        Assert.False(read.HasKey("s"));
    }
}
