using Engine;
using static Wyrmbinder.Dialog;

namespace Wyrmbinder;

// What is seen of a line.
public sealed partial class DialogsManager
{
    const float SecondsUntilText = 0.03f;

    /// <summary>The name of a speaker's object among the portraits, which is also the key of his name.</summary>
    public static string NameOf(DialogPortraitTypes speaker) => speaker.ToString()[0] + speaker.ToString()[1..].ToLowerInvariant();

    void ShowSpeech(Dialog line)
    {
        HidePanels();
        DialogCount++;
        SkipButton = DialogCharGUI.Need("animation/SkipButton");
        SkipButton.SetActive(true);
        foreach (var portrait in DialogCharGUI.Need("animation/Portraits").Children)
        {
            portrait.SetActive(portrait.Name == NameOf(line.DialogPortraitType));
            foreach (var mood in Enum.GetValues<DialogMoodTypes>())
                portrait.Need(mood.ToString()).SetActive(portrait.IsActiveSelf && mood == line.DialogMood);
        }
        Open(DialogCharGUI, DialogCharText, line);
        ComeIn(DialogCharGUI.Need<ClipPlayer>("animation"));
        ComeIn(DialogCharText.Need<ClipPlayer>());
    }

    void ShowCaption(Dialog line)
    {
        HidePanels();
        Open(DialogStoryGUI, DialogStoryText, line);
        if (line.Duration > 0) Start(GoOnAfter(line.Duration));
    }

    void Open(SceneObject panel, UITextField words, Dialog line)
    {
        Start(Write(words, line.Text));
        panel.SetActive(true);
    }

    // Only the first line takes its time. Whoever taps before it is there finds the next one in its place.
    void ComeIn(ClipPlayer coming)
    {
        if (DialogCount == 1) coming.Play();
        else if (coming.Current is { } clip)
        {
            clip.Progress = 1;
            coming.Sample();
            // For the next talk.
            clip.Progress = 0;
        }
    }

    void HidePanels()
    {
        DialogStoryGUI.SetActive(false);
        DialogCharGUI.SetActive(false);
    }

    // The blink between two lines shows that there is a new one, also when the same face says it.
    IEnumerator<Wait> Write(UITextField words, string text)
    {
        var showing = showings;
        words.Show("");
        yield return Wait.Seconds(SecondsUntilText);
        if (showing == showings) words.Show(text);
    }

    IEnumerator<Wait> GoOnAfter(float seconds)
    {
        var showing = showings;
        yield return Wait.Seconds(seconds);
        if (showing == showings) NextDialog();
    }
}
