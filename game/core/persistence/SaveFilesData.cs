namespace Sizzlecrest.Core.Persistence;

/// <summary>How many files belong to a set of saves, this one included. The names are part of the save format.</summary>
public sealed class SaveFilesData(int saveFilesCount)
{
    private readonly int saveFilesCount = saveFilesCount;

    public int SaveFilesCount => saveFilesCount;
}
