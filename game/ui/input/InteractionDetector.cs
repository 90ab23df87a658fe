using System.Numerics;
using Sizzlecrest.Core.Clock;

namespace Sizzlecrest.Ui.Input;

public interface IInteractionDetector
{
    /// <summary>Each frame in which the player touches the screen or types, and each turn of the wheel.</summary>
    IObservable<Unit> InteractionDetectionStream { get; }
}

public sealed class InteractionDetector(IUpdateBroadcaster updateBroadcaster) : IInteractionDetector
{
    private readonly Stage stage = Stage.Current;

    public IObservable<Unit> InteractionDetectionStream => updateBroadcaster.UpdateStream
        .Where(_ => stage.Fingers.Down.Count > 0 || stage.Keyboard.WasUsed)
        .Merge(Observable.FromEvent<Action<Vector2, float>, Unit>(
            tell => (_, _) => tell(Unit.Default), turn => stage.Fingers.Wheeled += turn, turn => stage.Fingers.Wheeled -= turn));
}
