@echo off
cd /d "%~dp0"
dotnet build -c Release --nologo -v q Lanternline.slnx || exit /b 1
dotnet authoring\bin\Release\net10.0\authoring.dll build || exit /b 1
dotnet tests\runs\bin\Release\net10.0\tests.dll
