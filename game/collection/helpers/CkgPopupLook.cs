using Sizzlecrest.Collection.Cookbook;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Collection.Helpers;

/// <summary>What stands in the popups of the collection.</summary>
public static class CkgPopupLook
{
    public static SceneObject Hats() => ForStarsAndToEarn<HatsPopupViewModel>(CkgType.Hat, "HATS", "Hats");

    public static SceneObject Knives() => ForStarsAndToEarn<KnivesPopupViewModel>(CkgType.Knife, "KNIVES", "Knives");

    public static SceneObject Gloves() => ForStarsAndToEarn<GlovesPopupViewModel>(CkgType.Glove, "GLOVES", "Gloves");

    public static SceneObject Pets() => CkgPopupView<PetsPopupViewModel>.Build(
        "CKG/PETS/TITLE", Each("PETS"), SectionTemplates.Untitled("PetsSection", CkgSectionView.Of<CkgObject>(CkgType.Pet, "PetCell")));

    public static SceneObject Cookbook() => CkgPopupView<CookbookPopupViewModel>.Build(
        "CKG/COOKBOOK/TITLE", "", SectionTemplates.Untitled("RecipesSection", RecipeSectionView.Section));

    private static SceneObject ForStarsAndToEarn<T>(CkgType type, string tag, string name) where T : CkgPopupViewModel => CkgPopupView<T>.Build(
        $"CKG/{tag}/TITLE",
        Each(tag),
        Section<CkgObjectPurchasable>(type, $"CKG/{tag}/SECTION_HEADER/STARS", name + "Purchasable"),
        Section<CkgObjectUnlockable>(type, $"CKG/{tag}/SECTION_HEADER/ACHIEVEMENTS", name + "Achievable"));

    private static string Each(string tag) => Translations.Get("CKG/EACH/" + tag);

    private static Template Section<T>(CkgType type, string title, string name) where T : CkgObject =>
        SectionTemplates.Section(name + "Section", title, CkgSectionView.Of<T>(type, name + "Cell"));
}
