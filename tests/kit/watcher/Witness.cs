using System.Numerics;
using System.Text.RegularExpressions;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>
/// Goes along on a journey and looks at the picture a few times a second. What a player would only glimpse doesn't count; of what
/// lasts, a picture is left in pictures/witness.
/// </summary>
sealed partial class Witness
{
    const int FramesToAGlance = 20, Lasts = 3, Pictures = 60;
    /// <summary>A blow is wound up in half a second.</summary>
    const int FramesToAGlanceAtABlow = 6;

    readonly PlayedGame game;
    readonly string folder;
    readonly Watcher watcher = new();
    readonly Onlooker onlooker = new();
    readonly Ringside ringside = new();
    readonly Dictionary<string, string> now = [];
    readonly Dictionary<string, int> lasting = [], blows = [];
    readonly HashSet<string> known = [];
    (Vector3 Place, Vector3 Way) eye;
    Dialog? said;
    bool showsSomethingElse;
    int frames;

    /// <param name="name">Of a folder. Pictures of an earlier journey are thrown away.</param>
    public Witness(PlayedGame game, string name)
    {
        (this.game, folder) = (game, $"witness/{name}");
        var path = Project.Folder($"pictures/{folder}");
        if (Directory.Exists(path)) Directory.Delete(path, recursive: true);
    }

    /// <summary>Each fault once, with its place and its minute. Their pictures have the same numbers.</summary>
    public List<string> Seen { get; } = [];

    /// <summary>Once in a frame.</summary>
    public void Look()
    {
        NoticeCuts();
        if (++frames % FramesToAGlanceAtABlow == 0) Judge(IsFight ? ringside.UnseenBlows() : [], blows);
        if (frames % FramesToAGlance == 0) Judge(Faults(), lasting);
    }

    void Judge(IEnumerable<string> faults, Dictionary<string, int> lasting)
    {
        now.Clear();
        // A number that counts is still the same text.
        foreach (var fault in faults) now[Numbers().Replace(fault, "0")] = fault;
        foreach (var one in lasting.Keys)
            if (!now.ContainsKey(one)) lasting.Remove(one);
        foreach (var (fault, words) in now)
            if ((lasting[fault] = lasting.GetValueOrDefault(fault) + 1) == Lasts && known.Add(fault)) Note(words);
    }

    void Note(string fault)
    {
        Seen.Add($"{Seen.Count + 1:00} {fault}, {Moment}");
        if (Seen.Count <= Pictures) game.TakePicture($"{folder}/{Seen.Count:00}");
    }

    static bool IsFight => Shown.Mode == GameplaysManager.GameplayTypes.Fight && Shown.Page == "IngamePage" && !Shown.HasPopup && !Shown.IsTalking;
    static bool IsAiming => Ysolde.BowEnabled && !Ysolde.DontRotate && Shown.Page == "BowHUD" && !Shown.HasPopup && !Shown.IsTalking;

    IEnumerable<string> Faults()
    {
        if (WorldGame.IfAny == null || WorldGame.IsFading || Camera.Main == null) return [];
        var line = DialogsManager.IfAny?.LineOnScreen;
        return Legibility.Problems().Concat(
            Shown.IsFree || IsAiming ? watcher.Faults().Select(static one => $"{one.Fault} {one.What}")
            : IsFight ? ringside.Faults()
            : line != null || CutscenesManager.IfAny?.InCutscene() == true ? onlooker.Faults(line, showsSomethingElse)
            : []);
    }

    /// <summary>A scene may show what the words are about in place of who says them, but not go on so while others answer.</summary>
    void NoticeCuts()
    {
        if (Camera.Main is not { Owner: { Position: var place, Forward: var way } }) return;
        var isCut = Vector3.Distance(place, eye.Place) > 0.7f || Angles.Apart(way, eye.Way) > 8;
        eye = (place, way);
        var line = DialogsManager.IfAny?.LineOnScreen;
        if (line != said) (said, showsSomethingElse) = (line, DialogsManager.IfAny?.DialogCount == 1);
        showsSomethingElse = CutscenesManager.IfAny?.InCutscene() == true && (showsSomethingElse || isCut);
    }

    string Moment => $"in {HabitatsManager.IfAny?.CurrentHabitat?.Owner.Name} at {Shown.Place:F0}, minute {game.Played / 60:F1}, {Shown.Step?.Owner.Name}"
        + $"{(CutscenesManager.IfAny?.CurrentCutscene is { } scene ? $", scene {scene.Owner.Name}" : "")}, page {Shown.Page}";

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Numbers();
}
