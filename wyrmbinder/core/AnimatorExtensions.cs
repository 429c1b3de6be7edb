using Engine;

namespace Wyrmbinder;

public static class AnimatorExtensions
{
    /// <summary>Plays a state from a point of its clip, and shows its pose in this very frame.</summary>
    public static void PlayInFrame(this Animator self, StateId state, float normalizedTime = 0)
    {
        self.Play(state, normalizedTime);
        self.Evaluate();
    }
}
