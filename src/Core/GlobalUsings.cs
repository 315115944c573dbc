global using static Engine.Life;
