using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>In a cut-scene, where no fight leads it, a specter goes up in flames and comes out of them when it is told to.</summary>
public sealed class Veil : Component
{
    public required SceneObject Flames;

    bool isGone;

    SceneObject? Body => Owner.GetAbove<BattleData>()?.mainBeastGO.OrNone()?.Get<Character>()?.rootTr;

    public static SceneObject In(Battlefield field)
    {
        var flames = Flame.Cold.Blaze("Flames", size: 2);
        flames.SetActive(false);
        return field.Place(new("veil") { new Veil { Flames = flames }, flames });
    }

    public void OnGo() => Change(isGone: true, "helldog_disappear");
    public void OnCome() => Change(isGone: false, "helldog_appear");

    // A cut-scene that is skipped never tells it to come.
    protected override void EachFrame()
    {
        if (!isGone || Attention.IsOn(Sight.Stage)) return;
        isGone = false;
        Body?.SetActive(true);
    }

    void Change(bool isGone, string sound)
    {
        if (Body is not { } body) return;
        this.isGone = isGone;
        body.SetActive(!isGone);
        GameAudioManager.Instance.PlaySound(sound, 1f);
        Flames.Position = (body.Child("hips") ?? body).Position;
        Flames.SetActive(false);
        Flames.SetActive(true);
    }
}
