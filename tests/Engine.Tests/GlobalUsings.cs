global using Tests;
global using static Engine.Life;
