/*
 * Checks which clip a villager's figure plays for his state, without loading a world. Place builds
 * a villager around a fresh Animator that knows the listed clips, the test lets frames pass, and
 * ClipOf reads back which clip is running. One test walks through fixed states, the other samples
 * Tobric's random idling over a long time.
 */
using Content;
using Engine;
using Wyrmbinder;
using Corwen = Wyrmbinder.Corwen;
using Garrow = Wyrmbinder.Garrow;
using Jory = Wyrmbinder.Jory;
using Tobric = Wyrmbinder.Tobric;

namespace Tests;

public class VillagerTests : GameTest
{
    /// <summary>
    /// The clip a figure begins with. Reading it back means that the villager has chosen no pose,
    /// as in the cases that set no State.
    /// </summary>
    const string Untold = "Untold";

    static readonly string[] clips =
    [
        Untold, "Corwen_Idle_Sit", "Corwen_Scared", "Garrow_Idle", "Garrow_Scared", "Pla_idle_cutscene",
        "Tobric_stay", "Tobric_stay1", "Tobric_stay2", "Tobric_fishing", "Tobric_walk",
    ];

    [Fact]
    public void EachTakesThePoseOfHisStateWheneverHeAppears()
    {
        (string Clip, Func<Animator, Component> Villager)[] cases =
        [
            (Untold, static figure => new Corwen { CorwenAnimator = figure }),
            ("Corwen_Idle_Sit", static figure => new Corwen { CorwenAnimator = figure, State = Corwen.States.SIT }),
            ("Corwen_Scared", static figure => new Corwen { CorwenAnimator = figure, State = Corwen.States.SCARED }),
            (Untold, static figure => new Garrow { Anim = figure }),
            ("Garrow_Idle", static figure => new Garrow { Anim = figure, State = Garrow.States.IDLE }),
            ("Garrow_Scared", static figure => new Garrow { Anim = figure, State = Garrow.States.SCARED }),
            ("Pla_idle_cutscene", static figure => new Jory { Anim = figure, State = Jory.States.IDLE }),
            ("Tobric_fishing", static figure => new Tobric { TobricAnimator = figure, State = Tobric.States.FISHING }),
        ];
        foreach (var (clip, villager) in cases)
        {
            var figure = Place(villager);
            // Ten seconds, so a pose that is taken late or dropped again shows up.
            Frames(100, seconds: 0.1);
            Assert.Equal(clip, ClipOf(figure));

            figure.Owner.Root.SetActive(false);
            // The pose is wiped while he is hidden, so only his reappearing can bring it back.
            figure.Play(Untold);
            figure.Owner.Root.SetActive(true);
            Frames(20);
            Assert.Equal(clip, ClipOf(figure));
        }
    }

    [Fact]
    public void WithoutHisRodTobricMostlyJustStands()
    {
        // A fixed seed makes the random choices, and so the shares below, repeatable.
        Chance.Seed(1);
        var figure = Place(static figure => new Tobric { TobricAnimator = figure });
        var seconds = new List<string>();
        while (seconds.Count < 1500)
        {
            // Fifteen frames of a fifteenth make one second per sample.
            Frames(15, seconds: 1 / 15.0);
            seconds.Add(ClipOf(figure));
        }
        var shares = seconds.CountBy(static clip => clip).ToDictionary();
        Assert.Equal(["Tobric_stay", "Tobric_stay1", "Tobric_stay2"], shares.Keys.Order());
        // Of 1500 samples, 1050 to 1350 is a share of 70 to 90 percent.
        Assert.InRange(shares["Tobric_stay"], 1050, 1350);
    }

    static Animator Place(Func<Animator, Component> villager)
    {
        var figure = new Animator { Begins = Untold };
        foreach (var clip in clips) figure.States[clip] = Human.Idle;
        Scenes.Add(new("Villager") { villager(figure), new SceneObject("figure") { new ModelView(Content.Corwen.Figure), figure } });
        return figure;
    }

    /// <summary>
    /// Single throws when no listed clip is playing, so a new clip has to be added to the list
    /// first.
    /// </summary>
    static string ClipOf(Animator figure) => clips.Single(clip => figure.Current.Is(clip));
}
