using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>The keypad for the artifacts that only a code unlocks. Whoever opens it has named the artifact first.</summary>
public sealed class UISecretCodesMenu : Component
{
    /// <summary>Each is named as its artifact is.</summary>
    public enum SecretCodeTypes { None, EmblemOfTheOak, EmblemOfTheCastle, AmuletOfIron, AmuletOfTheExplorer, RuneOfTheFencer }

    const int LongestCode = 10;

    public UITextField TitleText = null!, UnlockLabel = null!, CodeText = null!, ButtonText = null!, HintText = null!;
    public UIArtifactPicture Picture = null!;

    string m_strCurrentCode = "";

    static UISecretCodesMenu() => Scenes.Ended += static () => FromStoneHand = false;

    /// <summary>It was opened in the world, and not from the artifact's row.</summary>
    public static bool FromStoneHand { get; set; }

    public static void ReshowMenu() => UIRoot.Instance.OpenPopup("EquipmentPopup");

    /// <summary>What the settings have for an artifact of that name; empty if they have nothing.</summary>
    public static string CodeOf(string name) => WyrmbinderDataLoader.Instance.SecretCodes.GetValueOrDefault(name + "_secret_code", "");

    /// <summary>Whose code that is. Nothing is nobody's, also where a code is missing.</summary>
    public static SecretCodeTypes CheckCode(string code) =>
        Array.Find(Enum.GetValues<SecretCodeTypes>(), type => code != "" && CodeOf($"{type}") == code);

    public void OnShow()
    {
        WorldGame.Instance.LockInput();
        UnlockLabel.Show(GetLocaleString("secret_code_unlock"));
        ButtonText.Show(GetLocaleString("confirm"));
        OnClearClick();
        Start(PlayWhenDown());
        if (Target() is not { } artifact) return;
        TitleText.Show(artifact.ArtifactName);
        HintText.Show(HintFor(artifact));
        Picture.Show(artifact);
    }

    protected override void EachFrame()
    {
        if (UIManager.Instance.FrontPopup != null) return;
        for (var key = Keyboard.Zero; key <= Keyboard.Nine; key++)
            if (key.WentDown) TypeByKey($"{key - Keyboard.Zero}");
        if (Keyboard.Backspace.WentDown) TypeByKey("del");
    }

    protected override void WhenDisabled() => WorldGame.IfAny?.UnlockInput();

    /// <summary>The name of a key begins with what it types, and "_".</summary>
    public void OnNumberButtonClick(UIButton button) => Type(button.Owner.Name.Split('_')[0]);

    public void OnClearClick() => CodeText.Show(m_strCurrentCode = "");

    public void OnConfirmClick()
    {
        var artifact = Target();
        var isRight = artifact != null && $"{CheckCode(m_strCurrentCode)}" == $"{artifact.ArtifactType}";
        GameAudioManager.Instance.PlaySound(isRight ? "achievement_popup" : "Interface/click");
        if (artifact == null) return;
        var fromStoneHand = FromStoneHand;
        Leave();
        if (isRight)
        {
            Unlock(artifact, fromStoneHand);
            return;
        }
        UIRoot.Instance.OpenPopup("NoticePopup").Needed().Need<UINoticePopup>().SetupHard(
            "", $"{GetLocaleString("secret_code_wrong")} {HintFor(artifact)}", GetLocaleString("continue"), null);
        // It waits until that is read.
        if (!fromStoneHand) ReturnToGear(artifact);
    }

    public void OnCloseClick()
    {
        GameAudioManager.Instance.PlaySound("Interface/click");
        var fromStoneHand = FromStoneHand;
        Leave();
        if (!fromStoneHand && UIArtifactItem.LastCodeArtifact is { } artifact) ReturnToGear(artifact);
    }

    /// <summary>Enter then confirms, also if he had gone to a digit with the arrows.</summary>
    void TypeByKey(string key)
    {
        UIManager.Instance.Choose(null);
        Type(key);
    }

    void Type(string key)
    {
        GameAudioManager.Instance.PlaySound("Interface/click", 0.5f);
        m_strCurrentCode = key == "del" ? m_strCurrentCode[..Math.Max(0, m_strCurrentCode.Length - 1)] : m_strCurrentCode + key;
        if (m_strCurrentCode.Length > LongestCode) m_strCurrentCode = "";
        CodeText.Show(m_strCurrentCode);
    }

    void Leave()
    {
        OnClearClick();
        FromStoneHand = false;
        UIManager.Instance.GoToPage("WorldHUD");
    }

    static void ReturnToGear(Artifact artifact)
    {
        UIEquipmentPopup.NextMenu = UIEquipmentPopup.MenuOf(artifact.ArtifactCategory);
        ReshowMenu();
    }

    static void Unlock(Artifact artifact, bool fromStoneHand)
    {
        // It may be the first artifact that he sees, and he has to be able to look at it.
        ArtifactsManager.Instance.EnableArtifacts();
        ArtifactsManager.Instance.LevelUpArtifact(artifact.ArtifactType);
        if (artifact.ArtifactType == Artifact.ArtifactTypes.EmblemOfTheCastle) Scenes.Find("StoneHand")?.Send(Messages.OnDisableSphere);
        ReturnToGear(artifact);
        GameManager.Instance.Start(fromStoneHand ? ShowArtifactMenuTask(artifact) : ShowRevealEffect());
    }

    static IEnumerator<Wait> ShowArtifactMenuTask(Artifact artifact)
    {
        yield return Wait.Seconds(0.5f);
        OpenScreen?.ShowMenu(artifact.ArtifactCategory);
        OpenScreen?.ScrollToArtifactItem(artifact);
        yield return Wait.Seconds(0.7f);
        if (UIArtifactItem.LastCodeArtifactItem.OrNone() is { } row) OpenScreen?.ShowArtifactRevealEffect(row.PicturePosition);
    }

    static IEnumerator<Wait> ShowRevealEffect()
    {
        yield return Wait.Seconds(0.5f);
        OpenScreen?.ShowArtifactRevealEffect(UIArtifactItem.LastPosReveal);
    }

    static IEnumerator<Wait> PlayWhenDown()
    {
        yield return Wait.Seconds(0.4f);
        GameAudioManager.Instance.PlaySound("Interface/open_quest_popup");
    }

    static UIEquipmentPopup? OpenScreen => WorldGame.Instance.EquipmentMenu is { IsOn: true } screen ? screen : null;

    static string HintFor(Artifact artifact) => GetLocaleString(artifact.TextKey("hint"), otherwise: "");

    static Artifact? Target()
    {
        if (UIArtifactItem.LastCodeArtifact == null) Log.Warn("No artifact was set ! check your code!");
        return UIArtifactItem.LastCodeArtifact;
    }
}
