using Sizzlecrest.Idle.Chefery;

namespace Sizzlecrest.Collection.Restoration;

public interface IRestorationManager : IRestorationsCount;
