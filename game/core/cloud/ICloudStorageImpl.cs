namespace Sizzlecrest.Core.Cloud;

/// <summary>The files of accounts. Its streams work the same way.</summary>
public interface ICloudStorageImpl
{
    IObservable<Unit> DownloadFile(string fileSourcePath, string fileDestinationPath);

    IObservable<Unit> UploadFile(byte[] content, string targetPath);
}
