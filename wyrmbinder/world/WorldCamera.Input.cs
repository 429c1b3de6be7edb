using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Whether the player may do anything in the world, and how he turns the view.
public sealed partial class WorldCamera
{
    const float IdleSensibilityMultiplier = 0.57f, RunSensibilityMultiplier = 0.69f;
    /// <summary>What a mouse counts as one, in pixels.</summary>
    const float MouseUnit = 10;
    /// <summary>
    /// How far the run button is pulled aside before the view turns and until it turns fastest, in heights of the screen.
    /// </summary>
    const float Slack = 0.012f, FullPull = 0.14f;
    const float DegreesPerSecondAtFullPull = 130;

    bool m_bInputEnabled = true;
    int m_iFingerId = -1;
    float keysHeldFor;
    Vector2 m_vDeltaMult = Vector2.One;

    /// <summary>Degrees that the mouse may turn it within one frame.</summary>
    public float MinX { get; set; } = -15;
    /// <inheritdoc cref="MinX"/>
    public float MaxX { get; set; } = 15;
    /// <summary>How fast a drag turns it, to the side and up.</summary>
    public float SpeedX { get; set; } = 40;
    /// <inheritdoc cref="SpeedX"/>
    public float SpeedY { get; set; } = 30;

    /// <summary>The player may walk, look around and touch the world. Without it the hero stands.</summary>
    public bool InputEnabled
    {
        get => m_bInputEnabled && !Manners.FreeHand.MustGo;
        set
        {
            m_bInputEnabled = value;
            if (!value && Jory.State != WorldPlayer.States.RAISE_SWORD && UIManager.Instance.ActivePageName != "FishingHUD")
                Jory.State = WorldPlayer.States.IDLE;
        }
    }

    public void SetInternalInputEnabled(bool bValue) => m_bInputEnabled = bValue;

    /// <summary>A finger turns it as far on every screen, whatever its pixels are.</summary>
    public void ResetDeltaMultiplier() => m_vDeltaMult = new(326 / UIManager.screenDpi);

    /// <summary>Turns with the finger that went down beside all buttons. True if it did.</summary>
    bool FollowFingers()
    {
        var (wasDragged, mayTurn) = (false, InputEnabled && !IsFlying);
        var touches = Touches.All;
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            switch (touch.Phase)
            {
                case TouchPhase.Began when m_iFingerId < 0 && !UIManager.Instance.IsButtonUnder(touch.Position):
                    m_iFingerId = touch.Finger;
                    break;
                case TouchPhase.Moved or TouchPhase.Stationary when mayTurn && touch.Finger == m_iFingerId:
                    Drag(touch);
                    wasDragged |= touch.IsMouse || touch.Phase == TouchPhase.Moved;
                    break;
                case TouchPhase.Moved or TouchPhase.Stationary when mayTurn && touch.IsMouse:
                    Steer(touch);
                    break;
                case TouchPhase.Ended or TouchPhase.Cancelled when touch.Finger == m_iFingerId:
                    m_iFingerId = -1;
                    break;
            }
        }
        return wasDragged;
    }

    /// <summary>Turns as a drag to that side would, and with the bow also up and down. True if it did.</summary>
    bool FollowKeys()
    {
        var (side, height) = (0, 0);
        if (InputEnabled && !IsFlying)
        {
            side = Way(Controls.TurnLeft, Controls.AlsoTurnLeft, Controls.TurnRight, Controls.AlsoTurnRight);
            if (Ysolde.BowEnabled) height = Way(Controls.AimUp, Controls.AlsoAimUp, Controls.AimDown, Controls.AlsoAimDown);
        }
        keysHeldFor = (side, height) == default ? 0 : keysHeldFor + TimeManager.deltaTime;
        // A tap on a key turns a little only. With the bow it has to be little enough to hit a bat.
        var (first, full, after) = Ysolde.BowEnabled ? (9, 70, 0.9f) : (52, DegreesPerSecondAtFullPull, 0.3f);
        var degrees = float.Lerp(first, full, Math.Min(1, keysHeldFor / after)) * TimeManager.deltaTime;
        m_fPosX += side * degrees;
        m_fPosY += height * degrees;
        return keysHeldFor > 0;

        static int Way(Keyboard back, Keyboard alsoBack, Keyboard on, Keyboard alsoOn) =>
            (on.IsDown || alsoOn.IsDown ? 1 : 0) - (back.IsDown || alsoBack.IsDown ? 1 : 0);
    }

    // A mouse has no second finger. Holding the run button, it steers by how far it pulls, as there is no room to drag in that corner.
    void Steer(in Touch mouse)
    {
        if (WorldGame.Instance.HUD.RunButton is not { State: UIButton.StateType.Pressed } run || run.touchFingerId != mouse.Finger) return;
        var pull = (mouse.Position.X - run.mouseOrTouchPosition.X) / Screen.Height;
        var share = Math.Clamp((MathF.Abs(pull) - Slack) / (FullPull - Slack), 0, 1);
        m_fPosX += MathF.Sign(pull) * share * MathF.Sqrt(share) * DegreesPerSecondAtFullPull * TimeManager.deltaTime;
    }

    void Drag(in Touch touch)
    {
        var sensibility = Jory.State == WorldPlayer.States.IDLE ? IdleSensibilityMultiplier : RunSensibilityMultiplier;
        var isMouse = touch.IsMouse;
        var way = sensibility * (isMouse ? touch.Moved / MouseUnit : touch.Moved * m_vDeltaMult);
        m_fPosX += isMouse ? Math.Clamp(way.X * SpeedX * 0.075f, MinX, MaxX) : way.X * SpeedX * 0.01f;
        m_fPosY -= way.Y * SpeedY * (isMouse ? 0.07f : 0.01f);
    }
}
