using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;

namespace Content.Skae;

// Garrow has a new hammer, and a shield to try it on.
public sealed partial class TheDays
{
    /// <summary>Its face is up, and the dent is not.</summary>
    readonly SceneObject shield = new("Shield on the anvil", ForgeCamp.Anvil.OnGround(1.2f), angles: new(0, ForgeCamp.Anvil.Yaw, -90), active: false)
    {
        new OffHisBack("Shield"), new ModelView(Weapons.Shield),
    };

    static Spot BehindTheAnvil => ForgeCamp.Anvil.Moved(0, 0.75f, 180);

    Job LaysHisShieldDown => new(Crafts.Fits, ForgeCamp.Anvil) { Size = 1.4f, From = ForgeCamp.Anvil.Moved(0, -0.8f), With = [Call(LayDown)] };

    // It has the emblem that he has chosen.
    void LayDown()
    {
        if (WorldGame.IfWorld?.Player.Shield.Get<ModelView>() is { Model: { } model }) shield.Get<ModelView>()!.Model = model;
        shield.SetActive(true);
    }

    static void Mend()
    {
        if (WorldGame.IfWorld?.PlayerChar is not { } hero) return;
        hero.Owner.Send(Messages.OnResetShieldEnergy, GameplaysManager.Instance.MaxPlayerShieldBasedOnRank());
        GameData.CurrentShieldEnergy = hero.ShieldEnergy;
        DataManager.SavePlayerData();
    }

    /// <param name="home">Garrow, as he stands there all day.</param>
    Cutscene HeHitsItNineTimes(SceneObject home)
    {
        const float Begins = 1, Swing = 1, First = 0.32f, Second = 0.62f, Done = Begins + 4 * Swing + First + 0.2f;
        Mark anvil = ForgeCamp.Anvil;
        var smith = Extra(Content.Garrow.Create(name: "Garrow with his hammer"), "Garrow_Idle");
        return Scene("Daily_Dent_Anvil",
        [
            (0, Hide(home)),
            (0, JoryPutsUpHisArms),
            (0, Call(LayDown)),
            (0, smith.Stands(BehindTheAnvil)),
            (0, Jory.Stands(ForgeCamp.Anvil.Moved(0.2f, -1))),
            (0, Ysolde.Stands(ForgeCamp.Anvil.Moved(1.2f, 0.1f, -90))),
            (0, Film(from: anvil[-3.5f, 1.9f, -0.8f], to: anvil[0, 1.1f, -0.3f])),
            (0, Film(from: anvil[-2.9f, 1.8f, -0.6f], to: anvil[0, 1.1f, -0.2f], seconds: Done)),
            .. from swing in Enumerable.Range(0, 5) select (Begins + swing * Swing, smith.Does(Crafts.Forges.State)),
            .. from blow in Enumerable.Range(0, 9) select (Begins + blow / 2 * Swing + (blow % 2 == 0 ? First : Second), (Direction)Sound(ThingSounds.Metal.Name)),
            (Done, smith.Rests()),
            (Done, Call(Mend)),
            (Done + 0.4f, Talk(
                Ysolde.Says("He hit it nine times. The dent was on the other side.").With(
                    Film(from: anvil[-1.9f, 1.6f, 0.5f], to: anvil[1.2f, 1.25f, 0.1f])))
                .Then(Hide(shield), smith.Vanishes(), Show(home))),
        ]);
    }
}
