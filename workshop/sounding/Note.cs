namespace Workshop;

/// <summary>A note as it is played. Times in seconds, pitch in Hz, loudness around 0.5.</summary>
readonly record struct Note(float At, float Length, float Pitch, float Loudness);
