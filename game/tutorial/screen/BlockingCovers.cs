using System.Reactive;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>Lies over buttons that the player must not use yet.</summary>
public sealed class BlockingCovers
{
    public IObservable<Unit> Cover(string rootName, string partName, Look look, string text) => throw new NotImplementedException();

    public IObservable<Unit> Uncover(string rootName, string partName) => throw new NotImplementedException();
}
