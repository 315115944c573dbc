Console.WriteLine("Lanternline");
