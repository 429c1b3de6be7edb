using Engine;

namespace Wyrmbinder;

/// <summary>On a pirate's battle: shortens his sword while he guards with it, or it would reach through the hero.</summary>
public sealed class PirateSwordScaler : Component
{
    const float Short = 0.49f, PerSecond = 0.9f;

    public SceneObject? swordMdl;

    float scaleTo = -1;

    void OnNotifyBeastNewMove(MoveData move) => scaleTo = move.moveType == MoveData.MoveTypes.Block ? Short : 1;
    void OnNotifyStopBlocking() => scaleTo = 1;

    protected override void EachFrame()
    {
        if (scaleTo < 0 || swordMdl == null) return;
        var scale = swordMdl.LocalScale.Y.Towards(scaleTo, PerSecond * TimeManager.deltaTime);
        swordMdl.LocalScale = new(1, scale, 1);
        if (scale == scaleTo) scaleTo = -1;
    }
}
