using Engine;

namespace Wyrmbinder;

/// <summary>The barrel that is built for the catapult: not there yet, there, and then gone for good.</summary>
public sealed class BarrelToBuild : Component
{
    const string Done = "BarrelToBuildDone";

    public SceneObject BarrelModel = null!;

    public static bool IsDone => DataManager.GetFlag(Done);

    public void ShowBarrel()
    {
        BarrelModel.SetActive(true);
        GameManager.Instance.Start(Admire());
    }

    public void BarrelCompleted()
    {
        DataManager.SetGenericData(Done, true);
        Owner.Destroy();
    }

    protected override void WhenStarted()
    {
        if (IsDone) Owner.Destroy();
    }

    static IEnumerator<Wait> Admire()
    {
        yield return Wait.Seconds(0.3f);
        CutscenesManager.Instance.PlayCutscene("cutscene_garrow_after_scraps2");
    }
}
