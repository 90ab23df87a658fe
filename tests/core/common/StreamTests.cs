/*
 * Fixes the order and timing in which subscribers and observable variables pass values on. Each
 * test writes what it hears into a list and compares the whole list, so an extra, missing or
 * misplaced call shows up.
 */
using System.Reactive.Subjects;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Tests.Core.Common;

/// <summary>What the whole game relies on when it passes values on.</summary>
public sealed class StreamTests
{
    [Fact]
    public void Subscribers_hear_in_their_order_and_a_bag_may_be_cleared_inside_its_own_event()
    {
        var log = new List<string>();
        using var subject = new Subject<int>();
        var bag = new DisposeBag();
        subject.Subscribe(number => log.Add($"first {number}"));
        subject.Subscribe(number =>
        {
            log.Add($"bag {number}");
            bag.ClearDisposables();
            // Who joins during an event waits for the next one.
            subject.Subscribe(next => log.Add($"late {next}")).AddToDisposeBag(bag);
        }).AddToDisposeBag(bag);
        subject.Subscribe(number => log.Add($"same bag {number}")).AddToDisposeBag(bag);
        subject.Subscribe(number => log.Add($"last {number}"));

        subject.OnNext(1);
        // Clearing the bag also silences "same bag" for the event under way. The late subscription
        // went into the cleared bag, which therefore is not empty, and it hears 2 after "last".
        Assert.Equal(["first 1", "bag 1", "last 1"], log);
        Assert.False(bag.Empty);
        log.Clear();
        subject.OnNext(2);
        Assert.Equal(["first 2", "last 2", "late 2"], log);
    }

    [Fact]
    public void A_variable_tells_its_value_at_once_and_every_assignment()
    {
        var variable = new ObservableVariable<int>(3);
        var seen = new List<int>();
        variable.ObservableValue.Subscribe(value =>
        {
            // The new value is already stored when subscribers are told.
            Assert.Equal(variable.Value, value);
            seen.Add(value);
        });
        variable.Value = 4;
        variable.Value = 4;
        Assert.Equal([3, 4, 4], seen);
    }
}
