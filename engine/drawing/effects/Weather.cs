namespace Engine;

/// <summary>Particles for the air around a camera: put them on its object.</summary>
public static class Weather
{
    public static Particles Snowfall() => new()
    {
        Rate = 500, Life = (4, 8), From = Source.Box(26, 14, 26), StartsFull = true,
        Wind = new(0.5f, -1.1f, -0.2f), Sway = 0.5f,
        Size = (0.03f, 0.1f), FadeIn = 0.2f, FadeOut = 0.2f,
    };
}
