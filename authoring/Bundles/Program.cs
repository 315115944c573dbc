// Drawing takes longest, and needs nothing of the game: whoever waits for both begins with this while the game compiles.
return Authoring.Build.BundleCommand.Run(args);
