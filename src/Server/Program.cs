Console.WriteLine("Vantor.Server");
