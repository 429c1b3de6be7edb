using Engine;

namespace Content;

/// <summary>Jory in all his crafts, for those who make more of them: <c>./show AtWork</c>.</summary>
public static class AtWork
{
    public static SceneObject Create(string name)
    {
        var jory = Jory.Create(name);
        foreach (var arm in (string[])["handR/Sword", "foreL/Shield"]) jory.Child(arm)!.SetActive(false);
        jory.Get<Animator>()!.States = new AnimatorStates().WithCrafts();
        return jory;
    }
}
