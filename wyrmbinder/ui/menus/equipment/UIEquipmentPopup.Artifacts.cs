/*
 * Builds the artifact lists, scrolls them and plays the effects over them. A list is made the
 * first time BuildOrRefresh is called for its menu and kept in rows; later calls redraw the rows
 * that are there. The rows themselves call back into this class to open the upgrade menu, to
 * refresh a category or to show an effect. While an effect plays, a routine keeps the blocker in
 * front.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.Artifact;

namespace Wyrmbinder;

// The three lists of artifacts, and what is shown over them.
public sealed partial class UIEquipmentPopup
{
    /// <summary>
    /// In seconds. It sets how long touches are blocked; it does not stop the effect.
    /// </summary>
    const float EffectLasts = 2.5f;

    public UIScroller AmuletsScroller = null!, RunesScroller = null!, EmblemsScroller = null!;

    /// <summary>The template of a row.</summary>
    public SceneObject ArtifactItemPrefab = null!;

    public SceneObject ArtifactUpgradeEffect = null!, ArtifactRevealEffect = null!;
    public SceneObject ArtifactUpgradeMenu = null!;

    /// <summary>Takes all touches while an effect plays.</summary>
    public SceneObject BlockerButton = null!;

    public SceneObject ArrowMoreUp = null!, ArrowMoreDown = null!;

    /// <summary>
    /// A menu has no entry until its list is built, so RefreshCategory passes over it without an
    /// error.
    /// </summary>
    readonly Dictionary<SubMenus, List<UIArtifactItem>> rows = [];
    Routine? blocking;

    public void RefreshCategory(ArtifactCategories category)
    {
        foreach (var row in rows.GetValueOrDefault(MenuOf(category)) ?? []) row.Refresh();
    }

    /// <summary>Brings its row to the middle of the list, as far as the ends allow. Its category has to be shown first.</summary>
    public void ScrollToArtifactItem(Artifact artifact)
    {
        var menu = MenuOf(artifact.ArtifactCategory);
        if (!rows.TryGetValue(menu, out var items)) return;
        var place = items.FindIndex(item => item.GetArtifact().ArtifactType == artifact.ArtifactType);
        if (place >= 0) UIArtifactItem.LastCodeArtifactItem = items[place];
        // One less than the row's index, so that the row before it comes to the snap point: for
        // index 5 the list goes to 4.
        ScrollerOf(menu).Needed().easeToSnapY(place - 1);
    }

    public void ShowArtifactUpgrade(Artifact artifact, UIArtifactItem item)
    {
        ArtifactUpgradeMenu.SetActive(true);
        ArtifactUpgradeMenu.Need<UIArtifactUpgradeMenu>().Setup(artifact, item);
    }

    public void HideArtifactUpgrade() => ArtifactUpgradeMenu.SetActive(false);

    public void ShowArtifactUpgradeEffect(Vector3 position) => ShowEffect(ArtifactUpgradeEffect, "artifact_unlock", position);
    public void ShowArtifactRevealEffect(Vector3 position) => ShowEffect(ArtifactRevealEffect, "artifact_reveal", position);

    /// <summary>The gear has no list.</summary>
    UIScroller? ScrollerOf(SubMenus menu) => menu switch
    {
        SubMenus.Amulets => AmuletsScroller,
        SubMenus.Runes => RunesScroller,
        SubMenus.Emblems => EmblemsScroller,
        _ => null,
    };

    void BuildOrRefresh(SubMenus menu)
    {
        // Turns MenuOf around by trying each category. The menu has to be one of the three with a
        // list, since ScrollerOf gives null for the gear.
        var category = Array.Find(Enum.GetValues<ArtifactCategories>(), one => MenuOf(one) == menu);
        if (rows.ContainsKey(menu))
        {
            RefreshCategory(category);
            return;
        }
        // The new list goes into the dictionary and into items at once, so what is added below is
        // in both.
        var (list, items) = (ScrollerOf(menu).Needed().Need<UIListBox>().Rows, rows[menu] = []);
        foreach (var artifact in ArtifactsManager.Instance.GetArtifactsByCategory(category))
        {
            var row = ArtifactItemPrefab.Copy();
            row.Name = $"UIArtifactItem_{items.Count}";
            row.SetLayerBelow(Owner.Layer);
            items.Add(row.Need<UIArtifactItem>());
            items[^1].Init(artifact);
            list.Owner.Add(row);
        }
        // At once, so that whoever has asked for the list can scroll it.
        if (Owner.IsActive) Owner.Need<UIBox>("AnimatedObj").LayOut();
    }

    void ShowEffect(SceneObject effect, string sound, Vector3 position)
    {
        // Switched off and on again so that an effect that is still active starts anew. It takes X
        // and Y from the given position but keeps its own depth.
        effect.SetActive(false);
        effect.Position = position with { Z = effect.Position.Z };
        effect.SetActive(true);
        Play(sound);
        // There, for the popup may be closed by then.
        blocking?.Stop();
        // The earlier routine is stopped first, or it would lift the blocker too soon: with
        // effects at 0 s and 1 s, touches come back at 3.5 s and not at 2.5 s.
        blocking = UIManager.Instance.Start(ShowBlocker());
    }

    IEnumerator<Wait> ShowBlocker()
    {
        BlockerButton.SetActive(true);
        yield return Wait.Seconds(EffectLasts);
        BlockerButton.SetActive(false);
    }

    void UpdateMoreArrows()
    {
        var list = ScrollerOf(m_eCurrentMenu);
        // For the gear the list is null, both comparisons are false, and neither arrow shows.
        ArrowMoreUp.SetActive(list?.snapY > list?.snapStartYInterval);
        ArrowMoreDown.SetActive(list?.snapY < list?.snapEndYInterval);
    }
}
