/*
 * Starts on an empty or an unopenable saved file, reads the notice that pops up, closes it and
 * enters another world to see that it stays away.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class SaveNoticeTests : MenuTest
{
    [Theory]
    [InlineData(true, "damaged1")]
    [InlineData(false, "can't be written")]
    public void ThePlayerIsToldOnceWhatHappenedAndWhereTheFileLies(bool isEmptyFile, string words)
    {
        if (isEmptyFile) File.WriteAllBytes(SavedFile, []);
        else Directory.CreateDirectory(SavedFile);
        Enter("Frisel");
        Seconds(1);
        var text = Manager.FrontPopup!.Get<UINoticePopup>()!.InfoText2!.text;
        Assert.Contains(words, text);
        Assert.Contains(SavedFile, text);
        Press(Keyboard.Enter);
        Seconds(1);
        Assert.Null(Manager.FrontPopup);
        Enter("Kelmar");
        Seconds(1);
        Assert.Null(Manager.FrontPopup);
        // The empty file was set aside and is no error; the one that can't be opened is.
        Assert.Equal(isEmptyFile ? 0 : 1, Errors.Count);
        Errors.Clear();
    }
}
