using Engine;

namespace Wyrmbinder;

/// <summary>What the story of the fire world moves. Its script stands on beasts too, which also fight where there is no story.</summary>
public sealed class SkaeThings : Manager<SkaeThings>
{
    /// <summary>The sun, which two of the fights turn.</summary>
    public SceneObject Light = null!;

    /// <summary>The rescue: he on his pole, his bats, whence she aims and is seen, and he again where he has his forge.</summary>
    public SceneObject Garrow_WithBats = null!, BatsGarrow = null!, BatRescueMarker = null!, bowCam = null!, Garrow_BaseCamp = null!;
    public SkaeBaseCampHandler BaseCampStuff = null!;
    public Cutscene GarrowIsSaved = null!;
    public Quest InvestigateArea = null!, ReportToGarrow = null!;

    /// <summary>Where the bird takes the hero, where his companion is left, and where she finds him.</summary>
    public SceneObject WhereItTakesHim = null!, WhereSheIsLeft = null!, WhereSheFindsHim = null!;
    /// <summary>They would stand in its way.</summary>
    public SceneObject FragileRocks = null!;
    /// <summary>What shows where she waits the second time, and the quest of that fight.</summary>
    public SceneObject QuestStuffSkae2 = null!;
    public Quest KillSkae2 = null!;

    public SceneObject KingsSpawner = null!;
    public Animator King = null!;
    public Quest KillEternalKnight = null!;

    public SceneObject Specter_QuestIcon = null!;
    public Particles firePortal_flareGlowFx = null!;

    /// <summary>What only leads through the story, and is gone when it is told.</summary>
    public SceneObject[] OnlyForTheStory = [];
}
