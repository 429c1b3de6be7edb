/// <summary>A process that is started with this assembly in DOTNET_STARTUP_HOOKS calls this before anything else.</summary>
static class StartupHook
{
    public static void Initialize() => Tests.KillTests.SaveUntilKilled();
}
