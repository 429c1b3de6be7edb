/*
 * Checks what EffectsManager and its helpers put into the scene: texts for damage, healing and
 * shields, coins, slashes, a puff of light and the glow of a charged sword. The constructor sets
 * up the manager, a main camera and the size of the picture, and lets the first showing of
 * everything pass, so that Shown holds only what a test has caused. Most checks then read names,
 * texts and positions from Shown.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.EffectsManager;
using static Wyrmbinder.PlayerFightLogic;

namespace Tests;

public class EffectsManagerTests : GameTest
{
    readonly EffectsManager manager = Content.WorldEffects.Create(Content.WorldEffects.Snow);
    readonly Camera camera = new() { FieldOfView = 45 };

    public EffectsManagerTests()
    {
        // Size and field of view decide how much of the world is visible, and the ranges in
        // TextsStayOnTheScreen depend on both.
        Host.Size = (960, 640);
        Scenes.Add(new SceneObject("Main Camera", tag: "MainCamera") { camera });
        Scenes.Add(new SceneObject("Effects manager") { manager });
        Frames(70); // past the first showing of everything
    }

    /// <summary>
    /// The list is built anew at each use, so it follows the frames. Copies that are hidden for
    /// later use are left out.
    /// </summary>
    static List<SceneObject> Shown => [.. Scenes.Find("Effects")!.Children.Where(c => c.IsActive)];

    [Fact]
    public void EveryEffectIsThereUnderItsOwnName()
    {
        // The fields are found by reflection, so a new one is covered without a change here. A
        // field left null has no name and fails too.
        foreach (var field in typeof(EffectsManager).GetFields().Where(f => f.FieldType == typeof(SceneObject)))
            Assert.Equal(field.Name, (field.GetValue(manager) as SceneObject)?.Name);
        Assert.Empty(Errors);
    }

    /// <summary>
    /// The rows show which kind wins when several apply: isPlayerHit goes before isCritical, and
    /// isCritical before the element, so the third row is Ice and still gets CriticalText. All ask
    /// for z = 10. With isPlayerHit the text stays at that depth, and otherwise it comes 4 nearer,
    /// to z = 6.
    /// </summary>
    public static readonly TheoryData<bool, bool, bool, DamageTextElements, string, Vector3> Damages = new()
    {
        { true, true, true, DamageTextElements.Fire, "PlayerChargedText", new(0, 3.2f, 10) },
        { true, true, false, DamageTextElements.None, "PlayerDamageText", new(-1, 2.2f, 10) },
        { true, false, false, DamageTextElements.Ice, "CriticalText", new(0, 2.6f, 6) },
        { false, false, false, DamageTextElements.Ice, "IceDmgText", new(1.3f, 2.65f, 6) },
        { false, false, false, DamageTextElements.Fire, "FireDmgText", new(1.4f, 2.65f, 6) },
        { false, false, false, DamageTextElements.None, "DamageText", new(0, 3.2f, 6) },
    };

    [Theory, MemberData(nameof(Damages))]
    public void DamageIsShownByItsKind(bool isCritical, bool isPlayerHit, bool isCharged, DamageTextElements element, string template, Vector3 place)
    {
        manager.AddDamageText(new(0, 0, 10), 12, isCritical, isPlayerHit, isCharged, element, isWeak: false);
        var shown = Assert.Single(Shown);
        Assert.Equal((template, "12"), (shown.Name, shown.GetBelow<TextView>()!.Text));
        Assert.True(Vector3.Distance(place, shown.Position) < 0.01f, $"{shown.Position}");
    }

    [Fact]
    public void AWeakBeastIsNamedSo()
    {
        manager.AddDamageText(new(0, 0, 10), 12, false, false, false, DamageTextElements.Fire, isWeak: true);
        Assert.Equal(LocalizationsManager.GetLocaleString("weak") + "\n12", Shown[0].GetBelow<TextView>()!.Text);
    }

    /// <summary>
    /// Attributes take only constants, so "absorbed" is a mark that the test exchanges for the
    /// localised words. Without damage or absorption no text may appear, and FirstOrDefault turns
    /// that into the expected null.
    /// </summary>
    [Theory]
    [InlineData(0, false, null)]
    [InlineData(7, false, "-7")]
    [InlineData(0, true, "absorbed")]
    public void AShieldShowsWhatItTook(int damage, bool absorbed, string? text)
    {
        var hero = new Character();
        Scenes.Add(new SceneObject("Player", at: new(0, 0, 5)) { hero });
        manager.OnShieldDamage(hero, damage, absorbed);
        if (text == "absorbed") text = LocalizationsManager.GetLocaleString("absorb_damage");
        Assert.Equal(text, Shown.FirstOrDefault()?.GetBelow<TextView>()!.Text);
    }

    [Fact]
    public void ACoinFliesUpAndSinks()
    {
        var coin = manager.AddCoin(default, 3, lateralForce: 0)!;
        Assert.Equal(3, coin.Get<Coin>()!.Value);
        var heights = new List<float>();
        for (var i = 0; i < 75; i++)
        {
            Frames(1);
            heights.Add(coin.Position.Y);
        }
        // The peak has to come within the 75 frames, and the coin must end them more than 0.3
        // below it. Ten frames later it has to be gone by itself.
        Assert.InRange(heights.Max(), 1.6f, 2.5f);
        Assert.True(heights[^1] < heights.Max() - 0.3f);
        Frames(10);
        Assert.True(coin.IsDestroyed);
    }

    [Fact]
    public void ASlashBelongsToTheMoveAndItsFighter()
    {
        var hero = new Character { CurrentMove = new AttackMoveData("cut") { effectPrefab = new("Slash") } };
        Scenes.Add(new SceneObject("Player", at: new(1, 0, 5), yaw: 90) { hero, new CharacterAnimator(), new Animator() });
        manager.OnPlayBladeEffect(hero);
        var slash = Assert.Single(Shown);
        Assert.Equal("Slash", slash.Name);
        // The hero is turned by 90 degrees, so a slash that kept a direction of its own would fail
        // here.
        Assert.True(Vector3.Distance(slash.Forward, hero.Owner.Forward) < 0.001f);
    }

    [Fact]
    public void TextsThatComeTogetherDoNotPrintOverEachOther()
    {
        var (hero, beast, most) = (new Vector3(-2, -1, 10), new Vector3(1, 0, 10), 0);
        for (var frame = 0; frame < 40; frame++)
        {
            // Twelve texts start within the 40 frames: damage at 0, 9, 18, 27 and 36, healing at
            // 0, 18 and 36, experience at 2, 20 and 38, and the plank at 4.
            if (frame % 9 == 0) manager.AddDamageText(beast, 100 + frame, isCritical: frame == 9, isWeak: frame == 18);
            if (frame % 18 == 0) manager.AddHealText(hero, "+25 HP");
            if (frame % 18 == 2) manager.AddExperienceText(hero, "+7 XP");
            if (frame == 4) manager.AddCollectText(hero, "Wooden plank");
            Frames(1);
            // A text's Area is relative to its owner, so the owner's position is added before the
            // areas are compared.
            Area[] texts = [.. Shown.Select(static one => one.GetBelow<TextView>()!).Select(static text => text.Area with
            {
                X = text.Owner.Position.X + text.Area.X, Y = text.Owner.Position.Y + text.Area.Y,
            })];
            most = Math.Max(most, texts.Length);
            // Each text overlaps itself, so Single passes only if it meets no other. Overlaps of
            // up to 0.02 sideways and 0.1 in height are let pass.
            Assert.All(texts, text => Assert.Single(texts, other =>
                text.X < other.Right - 0.02f && other.X < text.Right - 0.02f && text.Y < other.Top - 0.1f && other.Y < text.Top - 0.1f));
        }
        // At least 9 texts must have been visible at once, or the check in the loop had no crowd
        // to judge.
        Assert.InRange(most, 9, 20);
    }

    [Fact]
    public void TextsStayOnTheScreen()
    {
        manager.AddDamageText(new(90, -50, 10), 5, false, true, false, DamageTextElements.None, isWeak: false);
        // The text was asked for at (90, -50), far outside the picture, and has to be moved into
        // it.
        Assert.InRange(Shown[0].Position.X, 2, 4);
        Assert.InRange(Shown[0].Position.Y, 1, 2);
    }

    [Fact]
    public void TheWizardLeavesInAPuffOfLight()
    {
        var orvin = Scenes.Add(new SceneObject("Orvin", at: new(3, 0, 0)) { new OnDisableAddOrvinEffect() });
        Assert.Empty(Shown);
        // Switching him off is what sets off the puff, which has to appear at his place although
        // he is no longer shown.
        orvin.SetActive(false);
        Assert.Equal(("Fx_LightPoff", new Vector3(3, 0, 0)), (Assert.Single(Shown).Name, Shown[0].Position));
    }

    [Fact]
    public void PowerGathersInTheSword()
    {
        var sword = new SceneObject("Sword", at: new(0, 1, 0));
        var charge = Content.FightSenses.Charge(sword);
        var hero = Scenes.Add(new SceneObject("Player") { charge, sword });
        Frames(1);
        Assert.All(sword.Children, c => Assert.False(c.IsActive));
        hero.Send(Messages.SwordChargeLv1, required: true);
        hero.Send(Messages.SwordChargeLv2, required: true);
        // The levels add up: the second lights its own child and leaves the first one lit, while
        // the third stays dark.
        Assert.Equal([true, true, false], sword.Children.Select(c => c.IsActive));
        hero.Send(Messages.DisableSwordChargeFX, required: true);
        Assert.All(sword.Children, c => Assert.False(c.IsActive));
    }
}
