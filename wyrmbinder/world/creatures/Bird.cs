using Engine;

namespace Wyrmbinder;

/// <summary>A bird high up that beats its wings, glides and calls. Its way through the sky is a clip of the scene.</summary>
public sealed class Bird : Component
{
    /// <summary>Seconds between two calls, at least.</summary>
    public float BirdSoundFrequency;
    /// <summary>Its figure has the states "flyGlide" and "flyWings".</summary>
    public SceneObject? gfxMdl;

    Animator figure = null!;
    AudioSource? voice;
    float nextSoundTime, nextChangeTime;
    string m_strAnim = "flyGlide";

    protected override void WhenStarted()
    {
        (figure, voice) = (Owner.GetBelow<Animator>(inactiveToo: true).Needed(), Owner.GetBelow<AudioSource>(inactiveToo: true));
        nextSoundTime = TimeManager.time + 10 + Chance.Range(0, 5);
    }

    protected override void EachFrame()
    {
        var now = TimeManager.time;
        if (now > nextSoundTime && gfxMdl is { IsActive: true } && voice != null)
        {
            nextSoundTime = now + BirdSoundFrequency + Chance.Range(0, 5);
            GameAudioManager.Instance.Play3DSound(voice);
        }
        if (now <= nextChangeTime) return;

        nextChangeTime = now + Chance.Range(2, 6);
        var next = Chance.Range(0, 2) == 0 ? "flyWings" : "flyGlide";
        if (next != m_strAnim) figure.CrossFadeFor(m_strAnim = next, 0.2f);
    }
}
