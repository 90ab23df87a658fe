/*
 * Drives the truck's arrival routine frame by frame through three simulated seconds, at a fast and
 * at a slow frame rate, and bounds the largest turn its first child reaches.
 */
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Collection;

public sealed class DeliveryTruckTests : StageTest
{
    [Theory]
    [InlineData(60)]
    [InlineData(4)]
    public void The_truck_nods_when_it_brakes_and_stays_on_its_wheels(int framesPerSecond)
    {
        var made = DeliveryTruck.Build(out var truck);
        stage.Scenes.Lasting.Add(made);
        truck.StartRoutine(truck.Arrive());
        var most = 0f;
        for (var frame = 0; frame < 3 * framesPerSecond; frame++)
        {
            stage.RunFrame(1d / framesPerSecond);
            most = Math.Max(most, Math.Abs(made.Children[0].LocalTurn));
        }
        // The lower bound fails a truck that doesn't turn at all.
        Assert.InRange(most, .01f, 12);
    }
}
