using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Prices;

namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>An upgrade of the kitchen. Whenever its price was paid, it activates.</summary>
public abstract class KitchenUp : Modifier
{
    protected KitchenUp(KitchenUpModel model, KitchenUpBehaviourType behaviourType, IResourcesLoader resourcesLoader)
        : base(new(model.Name, Description: model.Description, Icon: model.IconPath), model.ModifierRules.value, resourcesLoader)
    {
        Price = model.Price;
        Duration = model.Duration;
        Available = model.Available;
        KitchenUpType = model.Type;
        BehaviourType = behaviourType;
    }

    public virtual BasePrice Price { get; }

    /// <summary>Owned or running.</summary>
    public virtual bool Purchased { get; protected set; }

    /// <summary>Whether the menu shows it.</summary>
    public bool Available { get; }

    public KitchenUpType KitchenUpType { get; }

    public KitchenUpBehaviourType BehaviourType { get; }

    /// <summary>Whether it can be bought now.</summary>
    public bool IsForSale => !Purchased || BehaviourType == KitchenUpBehaviourType.PeriodicalExtendable;

    /// <summary>Nobody can pay for what would do nothing. The description says why.</summary>
    public virtual bool IsOfUse => true;

    /// <summary>What the menu says about it has changed.</summary>
    public virtual IObservable<Unit> ChangeStream => ModifierActiveStream.Select(_ => Unit.Default);

    /// <summary>Its price was paid, or the progress says that it was.</summary>
    public abstract void ActivateKitchenUp();

    /// <summary>The text with numbers in the place of #1 and #2.</summary>
    protected static string Fill(string text, object first, object? second = null) => text.Replace("#1", $"{first}").Replace("#2", $"{second}");
}
