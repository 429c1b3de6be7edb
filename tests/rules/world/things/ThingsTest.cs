using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A yard of things, played with real taps. A witness hears all that the quests are told.</summary>
public abstract class ThingsTest : IDisposable
{
    protected PlayedGame Play { get; private set; } = null!;
    protected List<string> Told { get; } = [];

    protected static WorldGame Hub => WorldGame.Instance;
    protected static Character Hero => Hub.PlayerChar;
    protected static bool IsFree => Hub is { Cam.InputEnabled: true, HUD.Owner.IsActive: true };

    /// <summary>Gold, and rare prizes as one coin each.</summary>
    protected static int Wealth => GameData.Gold + GameData.Gems + GameData.Potions;

    public void Dispose()
    {
        Play?.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <inheritdoc cref="PlayedGame.Start"/>
    protected void Begin(string scene = "Things", bool inWindow = false, Action? registers = null)
    {
        Play = PlayedGame.Start(scene, inWindow, registers: registers);
        Settle();
    }

    protected void Begin(Func<IEnumerable<SceneObject>> things)
    {
        Scenes.Register("Try", () => Yard.With(things()));
        Begin("Try");
    }

    protected void ComeBack()
    {
        Scenes.Load(Scenes.Current);
        Play.Frames(2);
        Settle();
    }

    /// <summary>Nothing gets a last chance to save.</summary>
    protected void KillAndStartAgain()
    {
        var (scene, file) = (Scenes.Current, Path.Combine(Play.Folder, "WyrmbinderDB.bytes"));
        _ = Hub.WyrmbinderDB!.HasGenericData(""); // waits for the disk
        var left = File.ReadAllBytes(file);
        Game.End();
        File.WriteAllBytes(file, left);
        Play.Begin(new HeadlessHost { Folder = Play.Folder }, scene);
        Settle();
    }

    /// <summary>Puts the hero before a thing, a little to its side.</summary>
    protected SceneObject GoTo(string name, float away = 3.5f)
    {
        var thing = Play.Find(name);
        StandAt(thing.Position.X - 1.4f, thing.Position.Z - away);
        return thing;
    }

    protected void StandAt(float x, float z)
    {
        (Hero.Owner.Position, Hero.Owner.Rotation) = (new(x, 0, z), Quaternion.Identity);
        Hub.Cam.RestoreCam();
        Play.Wait(0.45f);
    }

    protected void Tap(SceneObject thing, int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            if (i > 0) Play.Wait(0.35f);
            var at = Camera.Main!.ToScreen(thing.PointToWorld(thing.Get<Collider>()!.Centre));
            Play.Drag(new(at.X, at.Y), new(at.X, at.Y), seconds: 0.01f);
        }
    }

    /// <summary>Ysolde raises her bow, shoots at a thing, and puts it away again.</summary>
    protected void Shoot(SceneObject thing)
    {
        var bow = new Bowman(Play);
        Play.Wait(2); // she catches up
        bow.Raise();
        bow.ShootAt(thing);
        bow.PutAway();
    }

    /// <summary>Taps a thing, or shoots at it if it only minds arrows.</summary>
    protected void Strike(SceneObject thing, int times = 1)
    {
        if (thing.Layer != Layers.ArrowHit || thing.Get<OnTapEvent>() != null) Tap(thing, times);
        else if (times > 0) Shoot(thing);
    }

    protected void SkipSeconds(int seconds) => Play.Frames(seconds * 15, 1 / 15.0);

    protected void PauseAndGoOn()
    {
        Hub.PushPausePopupIngame();
        Play.Wait(2);
        Assert.True(TimeManager.Instance.MasterSource!.IsPaused);
        Play.Press(Keyboard.Back);
        Play.Until(static () => !TimeManager.Instance.MasterSource!.IsPaused);
        Play.Frames(3);
    }

    /// <summary>An achievement that counts from now on.</summary>
    protected static AchievementData Count(string id)
    {
        var step = new AchievementData(id, "", "", Item.ItemID.Gold, 1, totalSteps: 100);
        AchievementsManager.Instance.GetWorldAchievements(Hub.CurrentWorld).Remove(id);
        AchievementsManager.Instance.AddAchievement(id, Hub.CurrentWorld, step);
        return step;
    }

    protected static bool IsSeen(SceneObject thing) => thing.GetBelow<ModelView>() != null;

    void Settle()
    {
        Play.Until(static () => UIManager.Instance.ActivePageName == "WorldHUD" && WorldGame.CanInteractWithWorld && !WorldGame.IsFading);
        Play.Wait(3); // nobody may pause at once
        Chance.Seed(7);
        var witness = new Quest();
        Scenes.Add(new("Witness") { witness, new Witness { Told = Told } });
        QuestManager.Instance.NormalQuests.Add(witness);
        QuestManager.Instance.ActiveQuests.Add(witness);
    }

    sealed class Witness : Component
    {
        public List<string> Told = [];

        // The quests are picked anew whenever the hero comes back, as after a shot.
        protected internal override void EachFrameEarly()
        {
            if (QuestManager.Instance.ActiveQuests is var active && !active.Contains(Get<Quest>()!)) active.Add(Get<Quest>()!);
        }

        void CollectItem(Item.ItemID item) => Told.Add($"{item}");
        void GenericTaskDone(QuestStep.GenericTaskTypes task) => Told.Add($"{task}");
        void KilledEnemy(Character.ID enemy) => Told.Add($"{enemy}");
        void InteractWithObject(string name) => Told.Add(name);
        void QuestMsgEvent(string message) => Told.Add(message);
    }
}
