Console.WriteLine("Sizzlecrest");
