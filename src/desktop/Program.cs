Console.WriteLine("Brisvale");
