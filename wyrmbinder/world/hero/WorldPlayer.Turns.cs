using System.Numerics;
using Engine;

namespace Wyrmbinder;

// What happens when the open world has its turn, and when something else takes over.
public sealed partial class WorldPlayer
{
    protected override void WhenEnabled()
    {
        BeginQuests();
        m_pController.Enabled = true;
        StepOutOfGround();
        if (UIManager.Instance.ActivePageName != "WorldHUD") UIManager.Instance.GoToPage("WorldHUD");
        projectilesCollider.SetActive(false);
        lightsManager.OrNone()?.Send(Messages.OnDeactivateBeastLight);

        var rules = GameplaysManager.Instance;
        if (rules.completedBattle)
        {
            m_pAnimator.CrossFadeFor(idleAnim, 0.3f);
            rules.completedBattle = false;
        }
        else if (!DontReset) WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);

        SaveHealth();
        // What he wears may have changed what he can bear.
        if (character.HpMax > 0)
        {
            character.SetHp(GameData.CurrentHP, rules.MaxPlayerHealthBasedOnRank());
            character.OnSetShieldEnergy(GameData.CurrentShieldEnergy, rules.MaxPlayerShieldBasedOnRank());
        }
        MasterCartographerIcon.RefreshMasterCartographerIcons();
        (DontReset, firstTime) = (false, false);
    }

    protected override void WhenDisabled()
    {
        m_pAnimator.Set("Running", false);
        if (QuestManager.IfAny is { } quests) quests.Enabled = false;
        m_pController.Enabled = false;
        Stop();
        GoIdle();
        SaveHealth();
    }

    // Fights and cut-scenes move him as if the land were flat, and from under it he would fall for ever.
    void StepOutOfGround()
    {
        var height = m_pController.Height;
        var head = Owner.Position + new Vector3(0, height, 0);
        if (Physics.Ray(head, -Vector3.UnitY, height, WorldGame.Instance.Cam.groundLayer) is { } ground) Owner.Position = ground.Point;
    }

    void BeginQuests()
    {
        if (QuestManager.IfAny is not { } quests) return;
        if (!firstTime && TutorialsManager.IfAny is { } tutorials && !tutorials.HasWatched("RunButton_Tutorial"))
        {
            quests.QuestMenuDelay = 1.5f;
            tutorials.ShowTutorialDelayed("RunButton_Tutorial", 0, 1);
        }
        quests.Enabled = true;
        quests.StartAvailableQuests();
    }

    // Before the world has started he has no health of his own yet.
    void SaveHealth()
    {
        if (character.HpMax <= 0) return;
        (GameData.CurrentHP, GameData.CurrentShieldEnergy) = (character.Hp, character.ShieldEnergy);
        DataManager.SavePlayerData();
    }
}
