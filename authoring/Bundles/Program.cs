// Drawing takes longest and needs nothing of the game, so ./play starts this program while the game compiles.
return Authoring.Build.BundleCommand.Run(args);
