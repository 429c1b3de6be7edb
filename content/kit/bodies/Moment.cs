using Engine;

namespace Content;

/// <summary>A second of a <see cref="Motion"/>: a posture and the way into it, or a message that the body sends.</summary>
public readonly record struct Moment(float At, Posture? Posture, Ease Ease = Ease.Flow, string? Message = null)
{
    public static implicit operator Moment((float At, Posture Posture) moment) => new(moment.At, moment.Posture);
    public static implicit operator Moment((float At, Posture Posture, Ease Ease) moment) => new(moment.At, moment.Posture, moment.Ease);
    public static implicit operator Moment((float At, string Message) cue) => new(cue.At, null, Message: cue.Message);
}
