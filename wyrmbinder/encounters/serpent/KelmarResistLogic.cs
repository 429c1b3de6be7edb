using Engine;

namespace Wyrmbinder;

/// <summary>The serpent bears down on the hero's shield, and rises and sinks with him on his boat.</summary>
/// <remarks>
/// It stands on the beast, in mode Resist. The closing cut-scenes tell it "OnResistPlayerSuccess" or "OnResistPlayerFailed".
/// </remarks>
public sealed class KelmarResistLogic : EncounterLogic
{
    /// <summary>Only where a <see cref="PlayerFollowBoat"/> says how high he is.</summary>
    public bool usePlayerHeight = true;
    /// <summary>A blend over the animator's number "Resist": at 0 it has the hero down, at 1 he throws it off.</summary>
    public MoveData beastResistMoveData = null!;
    /// <summary>How it breaks through, and what it does in the closing cut-scene.</summary>
    public MoveData beastPlayerFailedMoveData = null!, beastFinishMoveData = null!;
    /// <summary>One for each slice.</summary>
    public SceneObject[] beastPositions = [];

    float playerHeight;

    public void OnResistPlayerSuccess() => fighter.Perform(beastFinishMoveData);
    public void OnResistPlayerFailed() => fighter.Perform(beastFinishMoveData);

    protected override IEnumerator<Wait> Play()
    {
        fighter.CurrentMove = beastResistMoveData;
        Owner.Send(Messages.OnResist, required: true);
        OnUpdateResistValue(0.5f);
        var mark = beastPositions[Battle.CurrentSliceIdx - 1];
        var (kelmarHeight, settled) = (mark.Position.Y, TimeManager.time + 0.5f);
        while (true)
        {
            kelmarHeight = usePlayerHeight && TimeManager.time > settled
                ? float.Lerp(kelmarHeight, playerHeight - 0.055f, Math.Min(5.5f * TimeManager.deltaTime, 1))
                : mark.Position.Y;
            (Owner.Position, Owner.Rotation) = (mark.Position with { Y = kelmarHeight }, mark.Rotation);
            yield return Wait.Frame;
        }
    }

    void OnUpdateHeight(float height) => playerHeight = height;
    void OnUpdateResistValue(float value) => Owner.Send(Messages.SetResistValue, value, required: true);

    void OnResistFailed()
    {
        Log.Info($"resist fail {beastPlayerFailedMoveData}");
        fighter.Perform(beastPlayerFailedMoveData);
    }
}
