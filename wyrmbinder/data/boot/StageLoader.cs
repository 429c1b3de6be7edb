/*
 * Starts a scene load, then writes the three words into the text field at each frame's end until
 * Scenes.IsLoading turns false.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Loads a scene and shows three words meanwhile.</summary>
public sealed class StageLoader : Component
{
    UITextField? LoadingText;
    string m_strInfo1 = "", m_strInfo2 = "", m_strInfo3 = "";

    public void SetLoadingText(UITextField pTextfield, string info1, string info2, string info3) =>
        (LoadingText, m_strInfo1, m_strInfo2, m_strInfo3) = (pTextfield, info1, info2, info3);

    public void LoadStage(string strStageName) => Start(Load(strStageName));

    /// <summary>
    /// The routine has to outlive the scene that its own load replaces.
    /// </summary>
    protected override void WhenStarted() => Owner.KeepAcrossScenes();

    IEnumerator<Wait> Load(string name)
    {
        Scenes.Load(name);
        while (Scenes.IsLoading)
        {
            // The field may vanish with the old scene, or never have been set.
            if (LoadingText.IsAlive()) LoadingText.text = $"{m_strInfo1} {m_strInfo2} {m_strInfo3}";
            yield return Wait.FrameEnd;
        }
    }
}
