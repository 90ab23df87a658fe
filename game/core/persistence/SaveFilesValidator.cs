using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Core.Persistence;

/// <summary>How many files belong to a set of saves; the content of "savesValidation". The names are part of the save format.</summary>
public sealed class SaveFilesData(int saveFilesCount)
{
    private readonly int saveFilesCount = saveFilesCount;

    public int SaveFilesCount => saveFilesCount;
}

public interface ISaveFilesValidator
{
    /// <summary>Whether the folder holds as many files as were saved.</summary>
    bool AreSavesValid(string path, SaveFilesData? saveFilesData);

    void DeleteSaveFiles(string path);

    bool DoesSaveDirectoryExsist(string savesDirectoryPath);
}

public interface ISaveFilesPersistor
{
    /// <param name="path">The folder with the next set of saves.</param>
    /// <param name="doesFileExist">Whether it holds the validation file already, which counts as well.</param>
    SaveFilesData CreateSavesData(string path, bool doesFileExist);
}

public sealed class SaveFilesValidator(IDirectoryWrapper directoryWrapper) : ISaveFilesValidator, ISaveFilesPersistor
{
    public bool DoesSaveDirectoryExsist(string savesDirectoryPath) => directoryWrapper.Exists(savesDirectoryPath);

    public bool AreSavesValid(string path, SaveFilesData? saveFilesData)
    {
        if (!directoryWrapper.Exists(path))
            return true;
        if (saveFilesData is not null)
            return directoryWrapper.GetFilesCount(path) == saveFilesData.SaveFilesCount;
        // A new installation has its token before its first save.
        return directoryWrapper.GetFileNames(path).All(name => name == Constants.SynchronizationFileInstallationToken);
    }

    public void DeleteSaveFiles(string path) => directoryWrapper.DeleteFolderIfExists(path);

    public SaveFilesData CreateSavesData(string path, bool doesFileExist) =>
        new(directoryWrapper.GetFilesCount(path) + (doesFileExist ? 0 : 1));
}
