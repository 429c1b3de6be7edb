using Engine;

namespace Wyrmbinder;

/// <summary>What the story of the fire world moves. Its script stands on beasts too, which also fight where there is no story.</summary>
public sealed class SkaeThings : Manager<SkaeThings>
{
    /// <summary>The sun, which two of the fights turn.</summary>
    public SceneObject? Light;

    /// <summary>The rescue: he on his pole, his bats, whence she aims and is seen, and he again where he has his forge.</summary>
    public SceneObject? Garrow_WithBats, BatsGarrow, BatRescueMarker, bowCam, Garrow_BaseCamp;
    public SkaeBaseCampHandler? BaseCampStuff;
    public Cutscene? GarrowIsSaved;
    public Quest? InvestigateArea, ReportToGarrow;

    /// <summary>Where the bird takes the hero, where his companion is left, and where she finds him.</summary>
    public SceneObject? WhereItTakesHim, WhereSheIsLeft, WhereSheFindsHim;
    /// <summary>They would stand in its way.</summary>
    public SceneObject? FragileRocks;
    /// <summary>What shows where she waits the second time, and the quest of that fight.</summary>
    public SceneObject? QuestStuffSkae2;
    public Quest? KillSkae2;

    public SceneObject? KingsSpawner;
    public Animator? King;
    public Quest? KillEternalKnight;

    public SceneObject? Specter_QuestIcon;
    public Particles? firePortal_flareGlowFx;

    /// <summary>What only leads through the story, and is gone when it is told.</summary>
    public SceneObject[] OnlyForTheStory = [];
}
