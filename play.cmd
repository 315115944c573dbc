@echo off
setlocal
pushd "%~dp0"
dotnet build -c Release --nologo -v q src\Player || (popd & exit /b 1)
dotnet build -c Release --nologo -v q authoring || (popd & exit /b 1)
dotnet authoring\bin\Release\net10.0\authoring.dll build || (popd & exit /b 1)
rem Files are named from where the command was given.
popd
if not defined LANTERNLINE_TOOLS set LANTERNLINE_TOOLS=1
dotnet "%~dp0src\Player\bin\Release\net10.0\Lanternline.dll" %*
