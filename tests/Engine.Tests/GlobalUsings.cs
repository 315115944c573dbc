global using static Engine.Life;
global using Tests;
