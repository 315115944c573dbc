global using Engine;
global using R;
global using static Engine.Life;
