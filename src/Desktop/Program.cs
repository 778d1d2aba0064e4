Console.WriteLine("Vantor.Desktop");
