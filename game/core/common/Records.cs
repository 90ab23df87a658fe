using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Core.Common;

/// <summary>Lists of records that others have written, such as the backend's rules.</summary>
public static class Records
{
    /// <summary>
    /// Makes something of each record. One with a mistake, of whatever kind, is reported and left out: that's no reason to keep the player
    /// out of the game.
    /// </summary>
    /// <param name="records">In the order of what is made.</param>
    /// <param name="title">What a report is called.</param>
    /// <param name="make">Fails if the record can't be used.</param>
    /// <param name="nameOf">Tells which record it was, if the fault doesn't.</param>
    /// <param name="idOf">What no two of them may share.</param>
    public static List<T> MakeEach<TRecord, T>(this IEnumerable<TRecord> records, string title, Func<TRecord, T> make, Func<TRecord, string>? nameOf = null, Func<T, string>? idOf = null)
    {
        var made = new List<T>();
        var taken = new HashSet<string>();
        foreach (var record in records)
        {
            try
            {
                var one = make(record);
                if (idOf is not null && !taken.Add(idOf(one)))
                    throw new ArgumentException($"Another one has the id '{idOf(one)}'.");
                made.Add(one);
            }
            catch (Exception fault)
            {
                var name = record is null || nameOf is null ? "" : nameOf(record) + ": ";
                ErrorReporting.ReportException(title, name + fault.Message, fault.StackTrace ?? "");
            }
        }
        return made;
    }
}
