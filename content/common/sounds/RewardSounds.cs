/*
 * Holds the melodies for rewards and the hammer blows for upgrades, built once as static fields.
 * Bells turns a list of notes into one bell layer per note. Fanfare does the same and adds a lower
 * partner to each note, with a drum and a rush of air timed by the last one. Anvil stands apart:
 * it plays one fixed rhythm, and only the pitch and the ring change with the tool.
 */
using Workshop;

namespace Content;

/// <summary>What the player has won, learned or bought. All of it is played on the same small bells, in the key of the snow world.</summary>
public static class RewardSounds
{
    /// <summary>
    /// Pitches in hertz, where an octave doubles: 587.33, 1174.66, 2349.32. Gem writes A6 * 2 for
    /// 3520, which has no name here.
    /// </summary>
    const float D5 = 587.33f, F5 = 698.46f, A5 = 880, C6 = 1046.5f, D6 = 1174.66f, E6 = 1318.51f, F6 = 1396.91f, A6 = 1760, D7 = 2349.32f;

    /// <summary>
    /// A note is its start in seconds, its pitch and its loudness. Equal starts make a chord, as
    /// the two notes at 0.06 in PutOn. In a Fanfare the latest note has to stand last, since the
    /// drum falls on it: Victory ends with three at 0.9.
    /// </summary>
    public static readonly SoundEffect
        Gem = Bells("get_diamond", 0.45f, (0, A6, 1), (0.06f, D7, 0.8f), (0.13f, A6 * 2, 0.35f)),
        Potion = Bells("potion_collect", 0.45f, (0, D6, 0.8f), (0.07f, F6, 0.8f), (0.14f, A6, 0.7f)),
        Fragment = Bells("artifact_fragment", 0.5f, (0, D5, 0.7f), (0.12f, C6, 0.8f), (0.24f, E6, 0.9f), (0.4f, A6, 0.7f)),
        PieceFits = Bells("artifact_piece_menu", 0.45f, (0, A5, 0.9f), (0.05f, E6, 0.6f)),
        Revealed = Bells("artifact_reveal", 0.5f, (0, F5, 0.5f), (0.08f, A5, 0.6f), (0.16f, C6, 0.7f), (0.24f, E6, 0.8f), (0.32f, A6, 0.8f)),
        PutOn = Bells("equip_artifact", 0.55f, (0, D5, 0.9f), (0.06f, D6, 0.7f), (0.06f, A6, 0.4f)),
        Experience = Bells("get_xp", 0.4f, (0, F6, 0.8f), (0.08f, A6, 0.8f)),
        CashCounted = Bells("cash_completed", 0.5f, (0, A5, 0.7f), (0.07f, D6, 0.8f), (0.14f, F6, 0.9f), (0.24f, A6, 1)),
        ComboHealth = Bells("combo_health", 0.45f, (0, D5, 0.7f), (0.09f, A5, 0.9f), (0.18f, D6, 0.8f)),
        ComboShield = Bells("combo_shield", 0.45f, (0, A5, 0.8f), (0.07f, E6, 0.9f), (0.07f, A6, 0.5f)),
        Achievement = Bells("achievement_popup", 0.5f, (0, D6, 0.8f), (0.1f, A5, 0.6f), (0.2f, D6, 0.8f), (0.32f, F6, 0.9f), (0.46f, A6, 1)),
        CupsClink = Bells("click_achievements", 0.45f, (0, A6, 0.8f), (0.05f, D7, 0.5f)),
        CupIsWon = Fanfare("reward_achievement", 0.55f, (0, A5, 0.7f), (0.08f, D6, 0.8f), (0.16f, F6, 0.8f), (0.3f, D7, 0.7f)),
        NewQuest = Bells("new_quest", 0.45f, (0, A5, 0.8f), (0.16f, D6, 0.9f), (0.16f, F6, 0.5f)),
        QuestCompleted = Fanfare("quest_completed", 0.6f, (0, D5, 0.7f), (0.14f, F5, 0.7f), (0.28f, A5, 0.8f), (0.42f, D6, 1)),
        LevelUp = Fanfare("level_up", 0.7f, (0, D5, 0.7f), (0.11f, A5, 0.7f), (0.22f, D6, 0.8f), (0.33f, F6, 0.8f), (0.5f, A6, 1), (0.5f, D6, 0.7f)),
        Victory = Fanfare("victory_popup", 0.7f, (0, D5, 0.8f), (0.2f, D5, 0.6f), (0.3f, F5, 0.7f), (0.5f, A5, 0.9f), (0.7f, C6, 0.8f), (0.9f, D6, 1), (0.9f, A5, 0.7f), (0.9f, F6, 0.6f)),
        Whole = Fanfare("artifact_unlock", 0.65f, (0, D5, 0.7f), (0.1f, A5, 0.7f), (0.2f, E6, 0.8f), (0.42f, D6, 0.8f), (0.42f, A6, 1), (0.6f, D7, 0.5f)),
        Revive = Fanfare("revive", 0.65f, (0.1f, D5, 0.6f), (0.3f, A5, 0.7f), (0.5f, D6, 0.8f), (0.7f, A6, 0.9f)),
        Boost = Fanfare("boost_equip", 0.6f, (0, A5, 0.7f), (0.09f, D6, 0.8f), (0.18f, A6, 0.9f));

    /// <summary>The hero's hammer on his own things: each has its own ring.</summary>
    public static readonly SoundEffect
        SwordUpgrade = Anvil("upgrade_sword", 1180, 1.1f), ShieldUpgrade = Anvil("upgrade_shield", 540, 0.7f), ArmourUpgrade = Anvil("upgrade_armor", 790, 0.35f);

    /// <summary>
    /// Notes may come in any order here, as each carries its own start and nothing is timed by the
    /// last.
    /// </summary>
    static SoundEffect Bells(string name, float volume, params (float At, float Pitch, float Loudness)[] notes) => new(name)
    {
        Volume = volume, IsTuned = true,
        Room = new(1.1f, 0.18f, Size: 0.6f, Softness: 8000),
        Layers = [.. notes.Select(n => Bell(n.At, n.Pitch, n.Loudness))],
    };

    // The same bells over a low drum, with a rush of air below them.
    static SoundEffect Fanfare(string name, float volume, params (float At, float Pitch, float Loudness)[] notes)
    {
        // Takes the last note in the list, without looking for the latest. An empty list throws
        // here, and since the fields are filled by the type initialiser, the whole class would
        // then be unusable.
        var end = notes[^1].At;
        // The rush swells towards the last note and is loudest 0.05 after it: for LevelUp, whose
        // last note is at 0.5, that is 0.55, and silence comes at 1.2. The partners sound an
        // octave lower at 0.6 of the loudness.
        return new(name)
        {
            Volume = volume, IsTuned = true,
            Room = new(2, 0.25f, Softness: 7000),
            Layers =
            [
                .. notes.Select(n => Bell(n.At, n.Pitch, n.Loudness)),
                .. notes.Select(n => new Struck { At = n.At, Volume = n.Loudness * 0.6f, Pitch = n.Pitch / 2, Loudness = [(0, 0), (0.006f, 1), (1.2f, 0)], Tones = [(1, 1, 0.9f), (2, 0.6f, 0.6f), (3, 0.35f, 0.4f), (4, 0.2f, 0.3f)] }),
                BodySounds.Thud(end, 0.9f, 110, 68, 0.4f),
                new Noise { Volume = 0.2f, Resonances = [new([(0, 600), (end + 0.1f, 5000)], 1.5f)], Loudness = [(0, 0), (end + 0.05f, 1), (end + 0.7f, 0)] },
            ],
        };
    }

    /// <summary>
    /// The 2.76 and 5.4 give the colour of a bell but die within 0.25 seconds, so the melody stays
    /// clear.
    /// </summary>
    static Struck Bell(float at, float pitch, float volume) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.5f), (0.002f, 1), (0.9f, 0)],
        Tones = [(1, 1, 0.8f), (2.005f, 0.35f, 0.5f), (2.76f, 0.25f, 0.25f), (5.4f, 0.1f, 0.08f)],
    };

    /// <summary>
    /// A higher pitch with a long ring makes a blade, a short ring makes dull armour.
    /// </summary>
    static SoundEffect Anvil(string name, float pitch, float ring)
    {
        // Each blow has a tick at the same start, so move them in pairs. The blows grow from 0.7
        // to 1, and the last waits a little longer.
        return new(name)
        {
            Volume = 0.6f,
            Room = new(1, 0.15f, Size: 0.6f, Softness: 8000),
            Layers = [Blow(0, 0.7f), Tick(0, 0.4f), Blow(0.19f, 0.8f), Tick(0.19f, 0.4f), Blow(0.42f, 1), Tick(0.42f, 0.5f)],
        };

        // Higher partials ring for a smaller share: 0.35 gives 0.28, 0.21 and 0.14. Loudness ends
        // at 1.2, so a longer ring would be cut off.
        Struck Blow(float at, float volume) => new()
        {
            At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.7f), (0.002f, 1), (1.2f, 0)],
            Tones = [(1, 1, ring), (1.53f, 0.8f, ring * 0.8f), (2.42f, 0.7f, ring * 0.6f), (3.7f, 0.4f, ring * 0.4f)],
        };

        // Uses neither pitch nor ring, so the hammer itself sounds alike on different tools.
        static Noise Tick(float at, float volume) => new() { At = at, Volume = volume, From = 1500, Loudness = [(0, 1), (0.015f, 0)] };
    }
}
