using Engine;

namespace Wyrmbinder;

/// <summary>The page between two worlds. <see cref="LoadingScreen"/> writes on it.</summary>
public sealed class UILoadingPage : Component
{
    public TextView? LoadingText;
}
