using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Writes sets of saves while the game goes on, one after another. Of those that wait, only the newest counts.</summary>
public sealed class SaveWriter(SaveSet saveSet)
{
    private readonly Lock access = new();
    private IReadOnlyList<(string Name, byte[] Content)>? next;
    private Task writing = Task.CompletedTask;
    private bool isWriting;
    private volatile int failuresInARow;

    /// <summary>0 when the last save is on the disk.</summary>
    public int FailuresInARow => failuresInARow;

    /// <summary>Whether the newest set is on the disk, and not only on its way there.</summary>
    public bool IsDone
    {
        get
        {
            lock (access)
                return !isWriting && failuresInARow == 0;
        }
    }

    public void Write(IReadOnlyList<(string Name, byte[] Content)> files)
    {
        lock (access)
        {
            next = files;
            if (isWriting)
                return;
            isWriting = true;
            writing = Stage.Current.RunBeside(WriteAll);
        }
    }

    /// <summary>Waits until nothing is left to write.</summary>
    /// <returns>Whether the last save is on the disk.</returns>
    public bool Finish()
    {
        writing.Wait();
        return failuresInARow == 0;
    }

    /// <summary>The game closes.</summary>
    public void HurryUp() => saveSet.HurryUp();

    /// <summary>There is nothing to write for the newest save. An older one that is still on its way must not pass for it.</summary>
    public void Fail(Exception fault)
    {
        Finish();
        CountFailure(fault);
    }

    private void WriteAll()
    {
        while (TakeNext() is { } files)
        {
            try
            {
                saveSet.Replace(files);
                failuresInARow = 0;
            }
            catch (Exception fault)
            {
                CountFailure(fault);
            }
        }
    }

    /// <summary>The set before is still there, and the next save tries again.</summary>
    private void CountFailure(Exception fault)
    {
        failuresInARow++;
        ErrorReporting.ReportException("Saving failed", fault.Message, fault.StackTrace ?? "");
    }

    private IReadOnlyList<(string Name, byte[] Content)>? TakeNext()
    {
        lock (access)
        {
            var files = next;
            next = null;
            isWriting = files is not null;
            return files;
        }
    }
}
